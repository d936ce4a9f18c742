namespace Tarvenor.Ui.Framework.Mappings;

/// The banner that stands for each guardian in the city.
public sealed class MappingGuardianIdToBannerPrefab : UiMappingScriptableObject<string, SceneObject>;
