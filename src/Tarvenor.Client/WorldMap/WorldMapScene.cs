/*
 * Builds the fixed objects of the world map in code and wires their components together. BuildMap
 * works in order of dependency: camera, graphics manager and pools come first, then the layers for
 * markers, entities and marches, then WmView, which receives references to most of these.
 * Placement and selection follow because they need the finished view. The small builders below
 * each make one part and return the component or object that the caller has to store.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Options;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;
using Tarvenor.WorldMap.Marches;
using Tarvenor.WorldMap.Placements;
using Tarvenor.WorldMap.Selection;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap;

/// <summary>The world map. One unit is one tile; the scene itself is nearly empty, and fills from pools as the camera moves.</summary>
[SceneBuilder(GameConfig.SCENE_WORLDMAP)]
public sealed class WorldMapScene : ISceneBuilder
{
    /// <summary>
    /// Points from the ground up to the sun; Sun negates it to get the direction in which the light
    /// shines.
    /// </summary>
    static readonly Vector3 s_towardsSun = new(-0.50f, 0.82f, -0.46f);

    /// <summary>
    /// The choice between preview and map is made at the call, but BuildMap is an iterator and
    /// creates nothing until the result is enumerated.
    /// </summary>
    public IEnumerable<float> Build(SceneBuild b) => PreviewAttribute.IsNeeded ? PreviewAttribute.Build(b) : BuildMap(b);

    /// <summary>Needs a context by the time the scene wakes.</summary>
    public static IEnumerable<float> BuildMap(SceneBuild b)
    {
        var root = b.Object("Root");
        root.Add<SceneUnloadedDispatcher>(d => d.m_sceneName = GameConfig.Scene.Worldmap);
        var camera = WmCameraRig.Build(b, root);
        var gfx = root.Add<WmGfxManager>();
        // The graphics manager must exist by now, because the sector template inside the pools
        // keeps a reference to it.
        var pools = Pools(b, root, gfx);
        var markers = WmMarkerLayer.Build(root, camera);
        WmEntitySceneParts.Build(root, gfx, pools, markers);
        WmMarchSceneParts.Build(root, pools, markers, camera);
        // The callback also creates the sun, the sea and the selection ring, so these objects
        // appear while the view is being filled in.
        var view = root.Add<WmView>(v =>
        {
            v.m_camera = camera;
            v.m_cameraController = camera.Get<WmCameraController>()!;
            v.m_gfxManager = gfx;
            v.m_poolManager = pools;
            v.m_light = Sun(b, root);
            v.m_waterBoundaries = Sea(b, root);
            v.m_wmEnvironmentSetting = Air(camera);
            v.m_selectionEffect = SelectionRing(b, root);
            v.m_allianceBuildingViewData = [.. Enum.GetValues<AllianceBuildingType>().Select(ViewDataOf)];
            v.m_throneWarsLocationViewData = new(m_indicatorSize: 3.6f, m_buildingMarkerOffset: 1);
        });
        // WmRegionView is an argument and is therefore built first. The resulting move mode is
        // handed on to the selection rig, which fixes the order of these two lines.
        var moveMode = WmPlacementSceneParts.Build(b, root, view, WmRegionView.Build(b, root, view));
        WmSelectionRig.Build(b, root, view, markers, moveMode);
        root.Ambience(GameTrack.River);
        root.Music(GameTrack.WorldMap, delaySeconds: 2, GameSounds.SceneMusic);
        // The only yield comes after all the work, so the scene is built in one step without a
        // pause.
        yield return 1;
    }

    /// <summary>
    /// Runs for every value of the enum, so a new building type gets 2.2 and 0.5 unless it is given
    /// a case here.
    /// </summary>
    static AllianceBuildingViewData ViewDataOf(AllianceBuildingType type) => new(type, type == AllianceBuildingType.Citadel ? 2.6f : 2.2f, 0.5f);

    static WmPoolMgr Pools(SceneBuild b, SceneObject root, WmGfxManager gfx) => b.Object("Pools", root).Add<WmPoolMgr>(p =>
    {
        p.m_gameObjectPool = b.Object("Meshes", root).Add<WmGameObjectPool>();
        p.m_marchGameObjectPool = b.Object("Ribbons", root).Add<WmGameObjectPool>();
        p.m_sectorPrefab = SectorTemplate(b, root, gfx);
    });

    /// <summary>
    /// Makes the sector that the pools hold as their prefab. It is built from the inside out,
    /// because each component stores the one before it: mesh renderer, WmWater, WmRenderer,
    /// WmSector.
    /// </summary>
    static SceneObject SectorTemplate(SceneBuild b, SceneObject root, WmGfxManager gfx)
    {
        var sector = b.Object("Sector", root);
        // The template itself stays switched off, since it is only a pattern and no sector of the
        // map.
        sector.SetActive(false);
        var plane = WaterPlane(b, sector, "World/Water");
        var water = plane.Add<WmWater>(w =>
        {
            w.m_meshRenderer = plane;
            w.m_material = plane.SharedMaterial!;
        });
        var renderer = sector.Add<WmRenderer>(r =>
        {
            r.m_water = water;
            r.m_gfxManager = gfx;
        });
        sector.Add<WmSector>(s => s.m_renderer = renderer);
        return sector;
    }

    static WmWaterBoundaries Sea(SceneBuild b, SceneObject root)
    {
        var sea = b.Object("Sea", root);
        var plane = WaterPlane(b, sea, "World/Sea");
        // WmWaterBoundaries clones this plane and switches on the clones only.
        plane.SceneObject.SetActive(false);
        return sea.Add<WmWaterBoundaries>(w =>
        {
            w.m_waterPlane = plane.SceneObject;
            w.m_material = plane.SharedMaterial!;
        });
    }

    /// <summary>
    /// Each call creates its own material, so the sectors' water and the sea can be coloured
    /// separately. The height set here lasts, because WmWater and WmWaterBoundaries both carry the
    /// Y over.
    /// </summary>
    static MeshRenderer WaterPlane(SceneBuild b, SceneObject parent, string shader)
    {
        var plane = b.Object("Water", parent);
        plane.Layer = RenderingLayers.TERRAIN;
        plane.Transform.LocalPosition = new(0, WmGroundAssets.WATER_LEVEL, 0);
        return Draw(plane, WmGroundAssets.WATER_PLANE, new(Shader.Find(shader)));
    }

    static SceneObject SelectionRing(SceneBuild b, SceneObject root)
    {
        var material = new Material(Shader.Find("World/Lit"));
        material.Set(Shader.Id("_Color"), Theme.MapSelection * 0.8f);
        material.Set(Shader.Id("_PulseSpeed"), 5);
        var ring = b.Object("Selection", root);
        // A quarter turn about X brings a mesh from the upright XY plane into the XZ plane of the
        // map.
        ring.Transform.LocalAngles = new(90, 0, 0);
        Draw(ring, WmGroundAssets.SELECTION_RING, material);
        return ring;
    }

    /// <summary>
    /// Returns the renderer, not the object, because callers read the new material back from it.
    /// </summary>
    static MeshRenderer Draw(SceneObject thing, string mesh, Material material)
    {
        thing.Add<MeshFilter>(f => f.SharedMesh = WmGroundLook.LoadMesh(mesh));
        return thing.Add<MeshRenderer>(r =>
        {
            r.SharedMaterial = material;
            r.CastShadows = false;
        });
    }

    static Light Sun(SceneBuild b, SceneObject root)
    {
        var sun = b.Object("Sun", root).Add<Light>(l =>
        {
            l.Intensity = 0.6f;
            l.ShadowStrength = 0.78f;
        });
        sun.Transform.LocalRotation = Maths.LookRotation(-s_towardsSun);
        sun.Add<TvLightSettings>(s => s.m_light = sun);
        return sun;
    }

    static WmEnvironmentSetting Air(Camera camera) => camera.Add<WmEnvironmentSetting>(e =>
    {
        // Relies on WmCameraRig.Build having put the controller on this camera.
        e.m_cameraController = camera.Get<WmCameraController>()!;
        e.m_fogStart = 5;
        e.m_fogEnd = 14;
        e.m_fogScaleMin = 0.6f;
        e.m_fogScaleMax = 1;
    });
}
