/*
 * Describes the gear filters for the popup and translates the player's pick back into a value.
 * Each filter rests on one array: `Create` turns it into entries in the same order, the popup
 * reports the position of the clicked entry, and the matching `Get...FromIndex` method looks that
 * position up in the same array. The callback therefore has to use the getter of the filter it was
 * created for.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Pictures;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Filters;

/// <summary>The options of the four gear filters. The first option of each lets everything pass.</summary>
public static class FilterViewModelUtils
{
    const string BOOK = "base.crafting.crafting_book_", GEAR = "base.guardian_gear.";

    /// <summary>
    /// The order here is both the order on screen and the meaning of the reported index. Options
    /// can be moved or added here without touching the getters.
    /// </summary>
    static readonly UiGuardianGearCategory[] s_gearCategoriesFilterOptions =
        [UiGuardianGearCategory.None, UiGuardianGearCategory.March, UiGuardianGearCategory.Battle, UiGuardianGearCategory.Production];
    static readonly UiRarity[] s_rarityFilterOptions = [UiRarity.Invalid, UiRarity.Common, UiRarity.Epic, UiRarity.Legendary];
    static readonly UiGuardianGearSlot[] s_guardianGearSlots =
    [
        UiGuardianGearSlot.Invalid, UiGuardianGearSlot.Weapon, UiGuardianGearSlot.Armor, UiGuardianGearSlot.Helmet,
        UiGuardianGearSlot.Ring, UiGuardianGearSlot.Amulet, UiGuardianGearSlot.Trinket,
    ];
    static readonly UiCraftableFilterOption[] s_craftableFilterOptions =
        [UiCraftableFilterOption.All, UiCraftableFilterOption.Unlocked, UiCraftableFilterOption.Craftable];

    /// <summary>
    /// Index 2 gives `Battle`, for example. The index is a position in the array, not the number of
    /// the enum value, and one outside the array throws.
    /// </summary>
    public static UiGuardianGearCategory GetCategoryFromIndex(int index) => s_gearCategoriesFilterOptions[index];
    public static UiRarity GetRarityFromIndex(int index) => s_rarityFilterOptions[index];
    public static UiGuardianGearSlot GetSlotFromIndex(int index) => s_guardianGearSlots[index];
    public static UiCraftableFilterOption GetCraftableOptionFromIndex(int index) => s_craftableFilterOptions[index];

    /// <summary>
    /// `current` only decides which entry is marked. If it is not among the options, no entry is.
    /// </summary>
    public static FilterViewModel CreateCategoryFilterViewModel(OnEntrySelected? onSelected, UiGuardianGearCategory current) =>
        Create(BOOK + "category_filter_title", s_gearCategoriesFilterOptions, option => CreateCategoryFilterEntry(option, current), onSelected);

    /// <param name="icon">One sprite for all rarities, tinted in the colour of each.</param>
    public static FilterViewModel CreateRarityFilterViewModel(OnEntrySelected? onSelected, UiRarity current, Sprite? icon) =>
        Create(BOOK + "rarity_filter_title", s_rarityFilterOptions, option => CreateRarityFilterEntry(option, current, icon), onSelected);

    public static FilterViewModel CreateSlotFilterViewModel(OnEntrySelected? onSelected, UiGuardianGearSlot current) =>
        Create(GEAR + "slot_filter_title", s_guardianGearSlots, option => CreateSlotFilterEntry(option, current), onSelected);

    public static FilterViewModel CreateCraftableFilterViewModel(OnEntrySelected? onSelected, UiCraftableFilterOption current) =>
        Create(BOOK + "craftable_filter_title", s_craftableFilterOptions, option => CreateCraftableFilterEntry(option, current), onSelected);

    static FilterEntryViewModel CreateCategoryFilterEntry(UiGuardianGearCategory option, UiGuardianGearCategory current) => new(
        option == UiGuardianGearCategory.None ? UiTextTools.Localize(BOOK + "category_filter_all_option") : UiTextTools.GetGuardianGearCategoryName(option),
        option == current);

    /// <summary>
    /// The option for all rarities uses the constructor without an icon, so its row hides the
    /// image. The others share one sprite and differ in tint.
    /// </summary>
    static FilterEntryViewModel CreateRarityFilterEntry(UiRarity option, UiRarity current, Sprite? icon) => option == UiRarity.Invalid
        ? new(UiTextTools.Localize(BOOK + "rarity_filter_all_option"), option == current)
        : new(UiTextTools.GetLocalizedRarity(option), option == current, icon, Theme.Of(option));

    /// <summary>
    /// Unlike the rarities, each slot has a sprite of its own, which keeps the default white tint.
    /// </summary>
    static FilterEntryViewModel CreateSlotFilterEntry(UiGuardianGearSlot option, UiGuardianGearSlot current) => option == UiGuardianGearSlot.Invalid
        ? new(UiTextTools.Localize(GEAR + "slot_filter_all_option"), option == current)
        : new(UiTextTools.GetGuardianGearSlotName(option), option == current, UiGfx.GetCraftingBookSlotSprite(option));

    /// <summary>
    /// `All` needs no case of its own here, because its name comes from the same lookup as the
    /// others.
    /// </summary>
    static FilterEntryViewModel CreateCraftableFilterEntry(UiCraftableFilterOption option, UiCraftableFilterOption current) =>
        new(UiTextTools.GetCraftableFilterOptionName(option), option == current);

    /// <summary>
    /// `ConvertAll` keeps length and order, on which the getters rely. Texts and marks are fixed at
    /// this moment, so a changed selection needs a new view model. With a null `onSelected`, a
    /// click reports nothing.
    /// </summary>
    static FilterViewModel Create<T>(string titleKey, T[] options, Converter<T, FilterEntryViewModel> entry, OnEntrySelected? onSelected) =>
        new(UiTextTools.Localize(titleKey), Array.ConvertAll(options, entry), onSelected);
}
