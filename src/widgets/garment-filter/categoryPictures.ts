/*
 * Finds the picture for a category by the option's own icon, then its key, then its label.
 */
import { wardrobeClothesAssets as pictures } from '../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../assets/imageSource';
import type { FilterOption } from './filterOption';

const categories: [key: string, label: string, picture: ImageSource][] = [
  ['top', '上装', pictures.categoryTop],
  ['bottom', '下装', pictures.categoryBottom],
  ['jumpsuit', '连体/全身', pictures.categoryJumpsuits],
  ['outerwear', '外套', pictures.categoryOuterwear],
  ['shoes', '鞋', pictures.categoryShoes],
  ['hats', '帽子', pictures.categoryHats],
  ['bag', '包', pictures.categoryBag],
  ['jewelry', '首饰', pictures.categoryJewelry],
  ['sunglasses', '墨镜', pictures.categorySunglasses],
  ['scarves', '围巾', pictures.categoryScarves],
];

/**
 * Each key is entered twice, so `top` and `category-top` find the same picture. The lookup trims
 * and lowercases the option's key, so keys in the table have to be lowercase.
 */
const byKey = new Map(
  categories.flatMap(([key, , picture]) => [
    [key, picture],
    [`category-${key}`, picture],
  ]),
);
/**
 * Reached only when the key is unknown. Apart from outer spaces, the label has to match exactly.
 */
const byLabel = new Map(categories.map(([, label, picture]) => [label, picture]));

/** The option's own picture, else the one of a known category. */
export const resolveCategorySource = ({ icon, key, label }: FilterOption): ImageSource | undefined =>
  icon ?? byKey.get(key.trim().toLowerCase()) ?? byLabel.get(label.trim());
