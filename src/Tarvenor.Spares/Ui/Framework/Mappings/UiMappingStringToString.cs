namespace Tarvenor.Ui.Framework.Mappings;

/// <summary>Maps texts to texts. Keys are case-sensitive.</summary>
public class UiMappingStringToString : UiMappingScriptableObject<string, string>;
