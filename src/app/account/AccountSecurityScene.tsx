import { AccountSecurityScreen } from '../../features/profile/account/AccountSecurityScreen';
import { useCells } from '../coordinator/cells';
import { useFlow } from '../coordinator/useFlow';
import { useGoBack } from '../navigation/useGoBack';
import * as accountSecurity from './accountSecurity';
import { boundPhoneLabel } from './boundPhone';

export function AccountSecurityScene() {
  const page = useCells((state) => ({
    phoneMasked: boundPhoneLabel(state),
    // Opened by its address, the page stands before the reload begins: a user not yet known isn't one without a number.
    loading: state.accountSecurityLoading || (!state.currentUser && !state.accountSecurityErrorText),
    errorText: state.accountSecurityErrorText,
  }));
  const { refreshAccountSecurity } = useFlow(accountSecurity);
  return <AccountSecurityScreen {...page} onRetryPress={refreshAccountSecurity} onBackPress={useGoBack()} />;
}
