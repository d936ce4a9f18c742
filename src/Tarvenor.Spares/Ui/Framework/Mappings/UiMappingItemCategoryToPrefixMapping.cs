namespace Tarvenor.Ui.Framework.Mappings;

/// <summary>For each item category, the id prefixes whose items share a picture.</summary>
public sealed class UiMappingItemCategoryToPrefixMapping : UiMappingScriptableObject<UiItemCategory, UiMappingPrefixToString>;
