namespace Tarvenor.Ui.Framework.Mappings;

/// Texts by texts. The letter case counts.
public class UiMappingStringToString : UiMappingScriptableObject<string, string>;
