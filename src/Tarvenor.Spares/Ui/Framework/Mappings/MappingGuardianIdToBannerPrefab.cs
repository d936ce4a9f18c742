namespace Tarvenor.Ui.Framework.Mappings;

/// <summary>The banner object of each guardian.</summary>
public sealed class MappingGuardianIdToBannerPrefab : UiMappingScriptableObject<string, SceneObject>;
