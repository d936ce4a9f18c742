namespace Tarvenor.Ui.Framework.Mappings;

/// For each category of items, which of them share a picture.
public sealed class UiMappingItemCategoryToPrefixMapping : UiMappingScriptableObject<UiItemCategory, UiMappingPrefixToString>;
