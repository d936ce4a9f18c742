namespace Tarvenor.Ui.Framework.Mappings;

/// The banner object of each guardian.
public sealed class MappingGuardianIdToBannerPrefab : UiMappingScriptableObject<string, SceneObject>;
