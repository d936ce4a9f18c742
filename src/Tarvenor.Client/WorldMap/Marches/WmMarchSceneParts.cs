using Tarvenor.Services.Sounds;
using Tarvenor.WorldMap.Entities;
using Tarvenor.WorldMap.Marches.Ribbons;

namespace Tarvenor.WorldMap.Marches;

/// Adds the view of marches to the world map's scene, with the templates of what travels.
static class WmMarchSceneParts
{
    public static void Build(SceneObject root, WmPoolMgr pools, WmMarkerLayer markers)
    {
        var marches = new SceneObject("Marches", root);
        marches.Add<WmMarchView>(view =>
        {
            view.m_marchGfxManager = marches.Add<WmMarchMesh>();
            view.m_poolMgr = pools;
            view.m_marker = WmMarkerTemplates.MarchMarker(markers);
            view.m_troops = Troops(marches);
        });
    }

    static WmMarchTroops Troops(SceneObject parent)
    {
        var troops = new SceneObject("Troops", parent);
        troops.SetActive(false);
        var fight = new SceneObject("Fight", troops);
        fight.SetActive(false);
        fight.Ambience(GameTrack.Battle);
        return troops.Add<WmMarchTroops>(t => t.m_fightSound = fight);
    }
}
