namespace Tarvenor.Engine;

/// <summary>Renders a part of the world to the window or to a texture.</summary>
public sealed class Camera : Component
{
    const string MAIN_TAG = "MainCamera";

    static readonly List<Camera> s_on = [];

    static Camera() => Statics.OnReset(static () => Rendered = null);

    /// <summary>Raised after each camera that has rendered.</summary>
    public static event Action<Camera>? Rendered;

    /// <summary>The enabled camera with the tag "MainCamera" that renders the user interface, or else the oldest one with the tag.</summary>
    public static Camera? Main
    {
        get
        {
            Camera? main = null;
            foreach (var camera in s_on)
            {
                if (camera.SceneObject.Tag != MAIN_TAG) continue;
                if (camera.ShowsUi) return camera;
                if (main == null || camera.InstanceId < main.InstanceId) main = camera;
            }
            return main;
        }
    }

    /// <summary>Cameras with a lower depth render first.</summary>
    [field: Authored] public float Depth { get; set; }
    /// <summary>The vertical field of view in degrees.</summary>
    [field: Authored] public float FieldOfView { get; set; } = 60;
    [field: Authored] public float Near { get; set; } = 0.3f;
    [field: Authored] public float Far { get; set; } = 1000;
    [field: Authored] public bool Orthographic { get; set; }
    /// <summary>Half of the visible height of an orthographic camera.</summary>
    [field: Authored] public float OrthographicSize { get; set; } = 5;
    /// <summary>Width divided by height. It follows the target until it is set.</summary>
    [field: Authored] public float Aspect { get => field > 0 ? field : (float)PixelWidth / PixelHeight; set; }
    /// <summary>Samples per pixel when rendering to the window. Render textures have their own setting.</summary>
    [field: Authored] public int Antialiasing { get; set; } = 1;
    /// <summary>A bit mask of the rendered layers.</summary>
    [field: Authored] public int CullingMask { get; set; } = Layers.All;
    [field: Authored] public Color Background { get; set; } = Color.Black;
    /// <summary>Null is the window.</summary>
    [field: Authored] public RenderTexture? Target { get => field.OrNone(); set; }

    public int PixelWidth => Target?.Width ?? Host.Window.Width;
    public int PixelHeight => Target?.Height ?? Host.Window.Height;

    /// <summary>Shifts the projection: (1, 0) moves the centre of the picture to the left edge, (0, 1) to the bottom.</summary>
    [field: Authored] public Vector2 LensShift { get; set; }
    /// <summary>Magnifies the picture around its centre.</summary>
    [field: Authored] public float LensScale { get; set; } = 1;

    public Matrix4x4 CameraToWorld
    {
        get
        {
            var m = Matrix4x4.CreateFromQuaternion(Transform.Rotation);
            m.Translation = Transform.Position;
            return m;
        }
    }

    /// <summary>Returns a ray from the near plane through a pixel, relative to the bottom left corner.</summary>
    public Ray ScreenRay(Vector2 pixel) => ViewportRay(pixel.X / PixelWidth, pixel.Y / PixelHeight);

    public Ray ViewportRay(float u, float v)
    {
        var toWorld = CameraToWorld;
        var near = OnLens(u, v, Near);
        var direction = Orthographic ? Vector3.UnitZ : Maths.Normalize(near);
        return new(Vector3.Transform(near, toWorld), Vector3.TransformNormal(direction, toWorld));
    }

    /// <summary>Returns the pixel position, relative to the bottom left corner, and the depth.</summary>
    public Vector3 ToScreen(Vector3 world) => ToViewport(world) * new Vector3(PixelWidth, PixelHeight, 1);

    /// <summary>Returns the position from 0 to 1, relative to the bottom left corner, and the depth.</summary>
    public Vector3 ToViewport(Vector3 world)
    {
        Matrix4x4.Invert(CameraToWorld, out var view);
        var p = Vector3.Transform(world, view);
        var half = HalfSize(p.Z);
        return new((p.X / half.X * LensScale - LensShift.X + 1) / 2, (p.Y / half.Y * LensScale - LensShift.Y + 1) / 2, p.Z);
    }

    public Vector3 FromViewport(Vector3 uvDepth) => Vector3.Transform(OnLens(uvDepth.X, uvDepth.Y, uvDepth.Z), CameraToWorld);

    /// <summary>Renders once in this frame's order, even if the camera is disabled.</summary>
    public void RequestRender() => CameraLoop.Request(this);

    /// <summary>Renders immediately.</summary>
    public void Render() => CameraLoop.Draw(this);

    /// <summary>Renders all objects with this shader; null restores their own ones.
    /// With a tag, only objects whose own shader has the tag are rendered.</summary>
    public void ReplaceShader(Shader? shader, string tag) => Replacement = shader == null ? null : new(shader, tag);

    internal ShaderReplacement? Replacement { get; private set; }
    internal bool ShowsUi => CullingMask == Layers.Bit(Layers.Ui);
    /// <summary>True if the target is not cleared, because the interface is drawn over the other cameras' picture in the window.</summary>
    internal bool KeepsPicture => ShowsUi && Target == null;

    internal CameraView View()
    {
        Matrix4x4.Invert(CameraToWorld, out var view);
        return new(view, Projection());
    }

    /// <summary>Returns the reflected view for still water at this height. Everything below the surface is clipped.</summary>
    internal CameraView MirroredView(float height)
    {
        Matrix4x4.Invert(CameraToWorld, out var view);
        var mirrored = Matrix4x4.CreateReflection(new(0, 1, 0, -height)) * view;
        Matrix4x4.Invert(mirrored, out var back);
        // slightly above the water, so that it does not reflect itself; planes are transformed with the inverse matrix
        var surface = Vector4.Transform(new Vector4(0, 1, 0, -height - 0.05f), Matrix4x4.Transpose(back));
        return new(mirrored, Lens.CutOff(Projection(), surface));
    }

    internal static void DrawAll() => CameraLoop.DrawAll(s_on);
    internal static void RaiseRendered(Camera camera) => Rendered?.Invoke(camera);

    internal override void Attach() => s_on.Add(this);
    internal override void Detach() => s_on.Remove(this);

    /// <summary>Returns half of the visible size at a distance, without shift and scale.</summary>
    Vector2 HalfSize(float distance)
    {
        float height = Orthographic ? OrthographicSize : MathF.Tan(FieldOfView / 2 * Maths.DegreesToRadians) * distance;
        return new(height * Aspect, height);
    }

    Vector3 OnLens(float u, float v, float distance) =>
        new((new Vector2(u, v) * 2 - Vector2.One + LensShift) / LensScale * HalfSize(distance), distance);

    Matrix4x4 Projection()
    {
        var lens = Orthographic ? Lens.Orthographic(HalfSize(1), Near, Far) : Lens.Perspective(HalfSize(1), Near, Far);
        return Lens.Shifted(lens, LensShift, LensScale);
    }
}
