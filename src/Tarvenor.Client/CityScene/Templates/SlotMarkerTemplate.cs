namespace Tarvenor.CityScene.Templates;

/// Lies on an empty building place.
[Template("Assets/Content/City/SlotMarker")]
sealed class SlotMarkerTemplate : ITemplateBuilder
{
    public SceneObject Build(TemplateBuild b) => b.Model("Slot marker", "city/slot");
}
