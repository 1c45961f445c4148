/*
 * Draws the shop's search field with its leading mark, clear button and filters. The text and the
 * filters belong to the selection: typing, clearing and filtering go out through its setters and
 * come back as props. The one thing kept here is whether the field has focus, which colours the
 * border.
 */
import { type RefObject, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { gestures } from '@/platform/input/gestures';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { TextInput, type TextInputHandle } from '@/ui/text/TextInput';
import { colors, radius, raised, sans, space } from '@/ui/theme/tokens';
import { ShopFilters } from '../../filters/ShopFilters';
import { SHOP_PADDING } from '../../kit/measures';
import { landingStyles } from '../ShopLanding';
import type { ShopSelection } from '../state/useSelection';

interface SearchRowProps {
  /**
   * Owned by the caller, who can reach the input through it, for instance to focus it.
   */
  field: RefObject<TextInputHandle | null>;
  selection: ShopSelection;
  /**
   * Swaps the magnifier for a spinner. Both are 18 wide in a box fixed at 20, so the text beside
   * them doesn't shift.
   */
  searching: boolean;
  /** The landing's larger form. */
  intro: boolean;
}

/**
 * The input is controlled by the selection's typed text, so setting that to an empty string is all
 * the clear button has to do. Inside an aisle the placeholder names the aisle, while the
 * accessible label stays the same.
 */
export function SearchRow({ field, selection, searching, intro }: SearchRowProps) {
  const t = useT();
  const wide = useWideLayout();
  const [focused, setFocused] = useState(false);
  const { aisle, typed, filters, setTyped, setFilters } = selection;

  // The landing styles come last so that they win over the row's own: the box grows from 48 to 56
  // in minimum height and trades its pill shape for radius.md. Its border then has the focus
  // colour from the start.
  return (
    <View style={[styles.row, intro && landingStyles.searchWidth]}>
      <View style={[styles.box, focused && styles.focused, intro && landingStyles.searchBox]}>
        <View aria-hidden style={styles.mark}>
          {searching ? (
            <ActivityIndicator size={18} color={colors.olive} />
          ) : (
            <Icon name="search" size={18} color={colors.muted} />
          )}
        </View>
        <TextInput
          ref={field}
          aria-label={t.shopSearch}
          placeholder={aisle ? t.browseSearchIn(t.sectionLabel[aisle]) : t.shopSearch}
          placeholderTextColor={colors.muted}
          value={typed}
          onChangeText={setTyped}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          autoCorrect={false}
          autoCapitalize="none"
          autoComplete="off"
          enterKeyHint="search"
          style={styles.input}
          testID="shop-search"
        />
        {typed ? (
          <Touchable {...gestures.leavesFieldFocused} aria-label={t.shopClear} onPress={() => setTyped('')} hitSlop={8}>
            <Icon name="close-circle" size={19} color={colors.muted} />
          </Touchable>
        ) : null}
        <ShopFilters filters={filters} onChange={setFilters} compact={!wide} />
      </View>
    </View>
  );
}

/**
 * The input takes the width left between the mark and the buttons. Its minWidth of 0 lets it
 * shrink below its natural width, which keeps the buttons inside the box on small screens.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: SHOP_PADDING, paddingVertical: 6 },
  box: {
    ...raised,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingLeft: 14,
    paddingRight: 6,
    borderRadius: radius.pill,
  },
  focused: { borderColor: colors.oliveMid },
  mark: { width: 20, alignItems: 'center' },
  input: { ...sans(17), flex: 1, minWidth: 0, alignSelf: 'stretch', padding: 0 },
});
