namespace Tarvenor.CityScene.Templates;

/// The marker of an empty building slot.
[Template("Assets/Content/City/SlotMarker")]
sealed class SlotMarkerTemplate : ITemplateBuilder
{
    public SceneObject Build(TemplateBuild b) => b.Model("Slot marker", "city/slot");
}
