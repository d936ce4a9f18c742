namespace Tarvenor.Ui.Framework.Mappings;

/// Durations to choose from, each with the key of its name. The first one is proposed.
public sealed class UiMappingSecondsToLocaKey : UiMappingScriptableObject<int, string>;
