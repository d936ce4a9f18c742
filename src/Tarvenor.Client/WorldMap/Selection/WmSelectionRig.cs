using Tarvenor.WorldMap.Entities;
using Tarvenor.WorldMap.Placements;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Selection;

/// <summary>Builds the part of the world map's scene that turns taps into selections, and selections into cards.</summary>
public static class WmSelectionRig
{
    public static void Build(SceneBuild b, SceneObject root, WmView view, WmMarkerLayer markers, WmMoveMode moveMode)
    {
        var o = b.Object("Selection input", root);
        var picker = o.Add<WmScenePicker>(p => (p.m_worldMap, p.m_markers) = (view, markers));
        picker.Enabled = false;     // until the player arrives on the map
        o.Add<WmInteractionModeController>(c => (c.m_wmScenePicker, c.m_wmMoveMode) = (picker, moveMode));
        o.Add<UiWmView>();
        o.Add<WmSceneLoader>();
    }
}
