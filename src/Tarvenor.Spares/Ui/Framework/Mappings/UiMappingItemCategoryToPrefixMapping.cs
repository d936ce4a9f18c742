namespace Tarvenor.Ui.Framework.Mappings;

/// For each item category, the id prefixes whose items share a picture.
public sealed class UiMappingItemCategoryToPrefixMapping : UiMappingScriptableObject<UiItemCategory, UiMappingPrefixToString>;
