/*
 * Assembles each stage in the same order: a root that holds its place in the world, the model, a
 * camera, the environment settings, and then Finish, which adds the slot, ring, lamp and look-at
 * and returns them as a GuardianStage. The stages differ in who applies the environment. The
 * temple can have several cameras, so its settings sit on the root and AddNight gives each camera
 * a hook to them. The cage's settings sit on its single camera and are the hook themselves.
 */
using Tarvenor.CityScene.Cameras;
using Tarvenor.CityScene.Environment;
using Tarvenor.CityScene.Guardians;
using Tarvenor.Frame.Options;

namespace Tarvenor.CityScene.Stages;

/// <summary>Builds the two places in which guardians are shown: the temple hall at night, and the cellar with the cage.</summary>
public static class StageBuilder
{
    const float LOOK_DISTANCE = 13, LOOK_HEIGHT = 3.1f, AIM_HEIGHT = 1.62f, TEMPLE_SUN = 2.2f, CAGE_SUN = 1.5f, RING_GLOW = 2.2f;

    static readonly int s_stars = Shader.Id("_Stars"), s_glowIntensity = Shader.Id("_GlowIntensity");

    /// <summary>
    /// The fog starts at 30, well behind a figure that stands about 13 from the camera, so the
    /// figure stays clear. ApplySettings multiplies the brightness by 0.2, which turns 2.8 into
    /// 0.56.
    /// </summary>
    static readonly EnvironmentParams s_night = new()
    {
        m_skyBottomColor = Color.Hex("#3A3F8C"), m_sunColor = Color.Hex("#FFDDB0"),
        m_ambientColorSky = Color.Hex("#6C7AE8"), m_ambientColor = Color.Hex("#5C58B8"), m_ambientColorGround = Color.Hex("#7A5A88"),
        m_fogStartDistance = 30, m_fogEndDistance = 190, m_fogDensity = 0.9f, m_IBLBrightness = 2.8f,
    };
    /// <summary>
    /// Here the fog starts at about the figure's distance from the camera, so it thickens right
    /// behind the figure.
    /// </summary>
    static readonly EnvironmentParams s_cellar = new()
    {
        m_skyBottomColor = Color.Hex("#0C1A1E"), m_sunColor = Color.Hex("#D8F0C8"),
        m_ambientColorSky = Color.Hex("#4E8A7C"), m_ambientColor = Color.Hex("#3C6C6A"), m_ambientColorGround = Color.Hex("#2C4A44"),
        m_fogStartDistance = 13, m_fogEndDistance = 34, m_fogDensity = 0.8f, m_IBLBrightness = 2.4f,
    };

    /// <param name="position">In the world, far from other scenes.</param>
    public static GuardianStage Temple(SceneObject parent, Vector3 position)
    {
        var root = AddRoot(parent, "Temple stage", position);
        AddModel(root, "stages/temple", WorldMaterials.Lit);
        foreach (int side in new[] { -1, 1 }) root.Fire(new(side * 2.95f, 1.1f, -1.7f), 0.24f).Extent = new(0.14f, 0.02f, 0.14f);
        var camera = AddCamera(root, "Stage camera");
        var settings = root.Add<GuardiansLairEnvironmentSettings>(e => (e.m_camera, e.m_light, e.m_params) = (camera, AddLight(root, TEMPLE_SUN), s_night));
        AddNight(camera, settings);
        return Finish(root, camera, settings);
    }

    public static GuardianStage Cage(SceneObject parent, Vector3 position)
    {
        var root = AddRoot(parent, "Cage stage", position);
        AddModel(root, "stages/cage", WorldMaterials.Lit);
        var camera = AddCamera(root, "Cage camera");
        var settings = camera.SceneObject.Add<CageEnvironmentSettings>(e => (e.m_camera, e.m_light, e.m_params) = (camera, AddLight(root, CAGE_SUN), s_cellar));
        return Finish(root, camera, settings);
    }

    /// <summary>Another camera in the temple hall, which starts inactive.</summary>
    public static Camera AddCutCamera(this GuardianStage temple, string name)
    {
        var camera = AddCamera(temple.Root, name);
        // The cast holds only for a stage made by Temple. One made by Cage carries
        // CageEnvironmentSettings and would throw here.
        AddNight(camera, (GuardiansLairEnvironmentSettings)temple.Environment);
        camera.SceneObject.SetActive(false);
        return camera;
    }

    static SceneObject AddRoot(SceneObject parent, string name, Vector3 position)
    {
        var root = new SceneObject(name, parent) { Layer = Layers.GuardianView };
        // The position goes to StageRoot instead of the transform, because StageRoot restores it
        // whenever the canvas above moves or scales the stage.
        root.Add<StageRoot>(r => r.m_position = position);
        return root;
    }

    static GuardianStage Finish(SceneObject root, Camera camera, StageEnvironmentSettings environment)
    {
        var slot = new SceneObject("Slot", root);
        var light = new Material(Shader.Find("World/Glow"));
        light.Set(s_glowIntensity, RING_GLOW);
        var ring = AddModel(root, "stages/ring", light);
        var lamp = new SceneObject("Lamp", root);
        // In front of the slot on the camera's side, so that the lamp lights the face of the
        // figure turned to the viewer.
        lamp.Transform.LocalPosition = new(0, 1.3f, 1.8f);
        var near = lamp.Add<Light>(l => (l.Kind, l.Range, l.Intensity) = (LightKind.Point, 5.5f, 1.6f));
        // StageGlow overwrites the colour of ring and lamp every frame, so none is set here. Its
        // Guardian is still null, and until the user of the stage sets it both keep their cold
        // starting colour.
        var glow = root.Add<StageGlow>(g => (g.m_ring, g.m_light) = (ring, near));
        var lookAt = camera.SceneObject.Add<CameraLookAt>(l => l.m_dampen = GuardianFraming.DAMPEN);
        return new(root, slot.Transform, camera, lookAt, environment, glow);
    }

    static Camera AddCamera(SceneObject root, string name)
    {
        var o = new SceneObject(name, root);
        o.Transform.LocalPosition = new(0, LOOK_HEIGHT, LOOK_DISTANCE);
        // The direction from the camera at height 3.1 to a point 1.62 above the slot. That is (0,
        // -1.48, -13), a view tilted down by about 6.5 degrees.
        o.Transform.LocalRotation = Maths.LookRotation(new(0, AIM_HEIGHT - LOOK_HEIGHT, -LOOK_DISTANCE));
        o.Add<LinearPicture>(p => p.Exposure = 0.8f);
        o.Add<StageDetail>();
        return o.Add<Camera>(c =>
        {
            // The camera sees just the layer that AddRoot gives the stage, which keeps the rest of
            // the world out of the picture.
            c.CullingMask = Layers.Bit(Layers.GuardianView);
            c.FieldOfView = GuardianFraming.FIELD_OF_VIEW;
            // Beyond 190, where the temple's fog ends, so the fog reaches its full strength before
            // anything is cut off.
            c.Far = 250;
        });
    }

    static void AddNight(Camera camera, GuardiansLairEnvironmentSettings settings)
    {
        camera.SceneObject.Add<GuardiansLairCamera>(c => c.m_settings = settings);
        camera.SceneObject.Add<StageSky>(s => (s.m_horizon, s.m_zenith) = (Color.Hex("#5A4A9C"), Color.Hex("#141A4C")));
        var stars = new Material(Shader.Find("World/Sky"));
        stars.Set(s_stars, 1);
        // The backdrop hangs under the camera, so it follows each camera, and it must not throw
        // shadows on the stage that it surrounds.
        AddModel(camera.SceneObject, Meshes.Backdrop, stars).CastShadows = false;
    }

    /// <summary>Light that comes from the left of the camera.</summary>
    static Light AddLight(SceneObject root, float intensity)
    {
        const float side = 38, height = 40 * Maths.DegreesToRadians;
        var sun = new SceneObject("Key light", root);
        // The cosine and sine of 40 degrees, about 0.77 and 0.64, serve as the horizontal and
        // vertical share of the direction towards the light. The minus reverses it, since a light
        // is turned the way it shines.
        sun.Transform.LocalRotation = Maths.LookRotation(-Ground.Polar(side, MathF.Cos(height), MathF.Sin(height)));
        var light = sun.Add<Light>(l => (l.Intensity, l.SoftShadows) = (intensity, true));
        sun.Add<TvLightSettings>(s => s.m_light = light);
        return light;
    }

    static MeshRenderer AddModel(SceneObject parent, string name, Material material) => AddModel(parent, BuiltIn.Load<Mesh>($"models/{name}"), material);

    static MeshRenderer AddModel(SceneObject parent, Mesh? mesh, Material material)
    {
        var model = new SceneObject("Model", parent);
        model.Add<MeshFilter>(f => f.SharedMesh = mesh);
        return model.Add<MeshRenderer>(r => r.SharedMaterial = material);
    }
}
