namespace Tarvenor.Ui.Framework.Mappings;

/// Maps texts to texts. Keys are case-sensitive.
public class UiMappingStringToString : UiMappingScriptableObject<string, string>;
