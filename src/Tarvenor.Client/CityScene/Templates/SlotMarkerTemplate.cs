namespace Tarvenor.CityScene.Templates;

/// <summary>The marker of an empty building slot.</summary>
[Template("Assets/Content/City/SlotMarker")]
sealed class SlotMarkerTemplate : ITemplateBuilder
{
    public SceneObject Build(TemplateBuild b) => b.Model("Slot marker", "city/slot");
}
