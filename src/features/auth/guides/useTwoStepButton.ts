import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, useAnimatedValue } from 'react-native';

/** A button that first moves the page's pictures into order, and reports only from the second press on. */
export function useTwoStepButton(durationMs: number, onNextPress: (() => void) | undefined) {
  const progress = useAnimatedValue(0);
  const [step, setStep] = useState<'scattered' | 'moving' | 'arranged'>('scattered');
  const motion = useRef<Animated.CompositeAnimation>(null);
  useEffect(() => () => motion.current?.stop(), []);

  const press = () => {
    if (step === 'arranged') onNextPress?.();
    if (step !== 'scattered') return;
    setStep('moving');
    motion.current = Animated.timing(progress, {
      toValue: 1,
      duration: durationMs,
      easing: Easing.inOut(Easing.cubic),
      // Lengths move, which the phone's own driver can't do.
      useNativeDriver: false,
    });
    motion.current.start(({ finished }) => {
      if (finished) setStep('arranged');
    });
  };

  return { progress, animating: step === 'moving', arranged: step === 'arranged', press };
}
