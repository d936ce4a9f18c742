/*
 * Builds a scene with one model of each valid building type and an empty slot, laid out in a grid.
 * `Build` makes the list of model names, places the objects under one root and then calls
 * `AddCamera`, which adds the sky, the camera, the sun and the components that light the scene.
 */
using Tarvenor.CityScene.Environment;

namespace Tarvenor.Gallery;

/// <summary>All buildings side by side, in alternating looks, with the light of noon.</summary>
[SceneBuilder("Gallery.Buildings")]
sealed class BuildingsGallery : ISceneBuilder
{
    const int PerRow = 6;
    const float Across = 24, Deep = 25;

    public IEnumerable<float> Build(SceneBuild b)
    {
        // The number at the end of a name runs 3, 2, 1 and starts again, so neighbours differ. The
        // index counts after `Invalid` is removed.
        var root = b.Object("Root");
        var models = Enum.GetValues<UiBuildingType>().Where(t => t != UiBuildingType.Invalid)
            .Select((type, i) => $"buildings/{type}{3 - i % 3}").Append("city/slot").ToArray();
        for (int i = 0; i < models.Length; i++)
        {
            var o = b.Object(models[i], root);
            // Rows run from x = 60 down to −60, and each further row lies 25 deeper, away from the
            // camera. Index 7 stands at x = 36, z = 12.
            o.Transform.LocalPosition = new(60 - i % PerRow * Across, 0, 37 - i / PerRow * Deep);
            o.Add<MeshFilter>(f => f.SharedMesh = BuiltIn.Load<Mesh>($"models/{models[i]}"));
            o.Add<MeshRenderer>(r => r.SharedMaterial = WorldMaterials.Lit);
        }
        AddCamera(b, root, new(0, 92, 130), new(0, 3, 4));
        yield return 1;
    }

    /// <summary>Adds a camera with sky and sunlight.</summary>
    internal static void AddCamera(SceneBuild b, SceneObject root, Vector3 from, Vector3 to)
    {
        var sky = b.Object("Sky", root);
        sky.Add<MeshFilter>(f => f.SharedMesh = Meshes.Backdrop);
        // The sun below has shadows on, so the backdrop is excluded as a caster.
        sky.Add<MeshRenderer>(r => (r.SharedMaterial, r.CastShadows) = (WorldMaterials.Sky, false));
        var camera = b.Object("Camera", root);
        camera.Tag = "MainCamera";
        camera.Transform.LocalPosition = from;
        camera.Transform.LocalRotation = Maths.LookRotation(to - from);
        camera.Add<Camera>(c =>
        {
            // Draws all layers except the one of the user interface.
            c.CullingMask = ~Layers.Bit(Layers.Ui);
            c.Near = 4;
            c.Far = 1500;
            c.FieldOfView = 36;
        });
        // The sun, the sides and the picture are created before the components below, which share
        // them.
        var sun = b.Object("Sun", root).Add<Light>(l => l.SoftShadows = true);
        var sides = root.Add<OrbitModel>(o => o.m_orbitalPiePieces = CitySides.Pieces);
        var picture = camera.Add<LinearPicture>();
        camera.Add<OrbitalEnvironment>(e =>
        {
            e.m_sceneCamera = camera.Get<Camera>()!;
            e.m_orbitModel = sides;
            e.m_sun = sun;
        });
        camera.Add<OrbitalShadowDistance>();
        camera.Add<CityLight>(l =>
        {
            l.m_orbitModel = sides;
            l.m_moods = CitySides.Lights;
            l.m_sun = sun;
            l.m_picture = picture;
        });
    }
}
