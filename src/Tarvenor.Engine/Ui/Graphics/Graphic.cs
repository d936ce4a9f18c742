namespace Tarvenor.Engine;

/// <summary>Base class for everything that is drawn in the user interface. Subclasses create their mesh in `Build`, which is called at most once per frame and
/// only after
/// a change. Fading and moving a whole canvas does not call it.</summary>
public abstract class Graphic : Component
{
    CanvasRenderer? _renderer;

    // The graphic's state in its canvas, set when the canvas determines its order.
    internal Canvas? Home;
    internal CanvasRange Range;
    internal int Seen;
    /// <summary>True if there is a mask beside it, so that no other graphic is sorted past it.</summary>
    internal bool IsBorder;
    internal Surroundings Around = new(null, 0, 1);
    internal Look Look;

    public static Material DefaultMaterial => field ??= new(Shader.Find("Ui/Default"));

    [field: Authored] public Color Color { get; set => Change(ref field, value); } = Color.White;
    /// <summary>By default, the material of the user interface.</summary>
    [field: Authored] public Material Material { get => field.OrNone() ?? DefaultMaterial; set => Change(ref field!, value); }
    /// <summary>The material that is finally used for rendering.</summary>
    public virtual Material MaterialForRendering => Material;
    /// <summary>Null for a white texture.</summary>
    public virtual Texture? MainTexture => null;
    /// <summary>True if the graphic stops the pointer.</summary>
    [field: Authored] public bool PointerTarget { get; set; } = true;

    /// <summary>The nearest canvas above.</summary>
    public Canvas? Canvas => Home ?? Canvas.Above(Transform);
    public CanvasRenderer Renderer => _renderer ??= new(this);

    /// <summary>Raised by each call of `MarkMeshDirty` or `MarkLayoutDirty`.</summary>
    public event Action? MeshDirty, LayoutDirty;

    protected abstract void Build(VertexBuilder v);

    /// <summary>Returns whether the point is on the graphic. Masks, groups and canvases are checked separately.</summary>
    public virtual bool HitTest(Vector2 screen, Camera? camera) =>
        Rects.ScreenToLocal(OwnRect, screen, camera, out var local) && Area.Contains(local);

    /// <summary>Schedules a rebuild of the mesh in this frame, or in the next one if it has already been built.</summary>
    public void MarkMeshDirty()
    {
        MeshDirty?.Invoke();
        if (Is(ObjectState.Dirty)) return;
        UiRebuilds.NoteMesh(this);
        State |= ObjectState.Dirty;
        Home?.Queue(this);
    }

    /// <summary>Reports a change of the preferred size to the layout.</summary>
    public void MarkLayoutDirty()
    {
        LayoutDirty?.Invoke();
        if (IsActiveAndEnabled) Layouts.MarkDirty(OwnRect);
    }

    /// <summary>Animates `Renderer.Alpha`, in game time or in unscaled time.</summary>
    public void CrossFadeAlpha(float to, float seconds, bool unscaled) => AlphaFades.Start(this, to, seconds, unscaled);

    /// <summary>The drawing area in the graphic's own space.</summary>
    protected Rect Area => OwnRect.Rect;
    protected RectTransform OwnRect => SceneObject.Rect ?? throw new InvalidOperationException($"the graphic on \"{Name}\" has no rectangle");

    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        MarkMeshDirty();
    }

    /// <summary>Moving a graphic does not rebuild its mesh.</summary>
    internal static void Moved(SceneObject o)
    {
        for (int i = 0; i < o.Count; i++)
        {
            var component = o.Components[i];
            if ((component.Facts.Carries & Carries.Graphic) == 0 || component.Is(ObjectState.Dirty | ObjectState.Moved)) continue;
            component.State |= ObjectState.Moved;
            ((Graphic)component).Home?.Queue((Graphic)component);
        }
    }

    internal static void Resized(SceneObject o)
    {
        for (int i = 0; i < o.Count; i++)
            if ((o.Components[i].Facts.Carries & Carries.Graphic) != 0) ((Graphic)o.Components[i]).MarkMeshDirty();
    }

    internal override void Attach()
    {
        if (Facts.IsLayoutElement) MarkLayoutDirty();
        Canvas.OrderChanged(Transform);
    }

    internal override void Detach()
    {
        if (Facts.IsLayoutElement && SceneObject.Rect?.Outer is { } outer) Layouts.MarkDirty(outer);
        Canvas.OrderChanged(Transform);
    }

    /// <summary>Called when the number of pixels per unit has changed. Graphics that depend on it have to be measured again.</summary>
    internal virtual void ScaleChanged() => MarkMeshDirty();

    /// <summary>True if the whole rectangle counts as covered, so that a growing bar does not change the drawing order.</summary>
    internal virtual bool KeepsArea => false;

    /// <summary>True if the vertices are aligned to pixels, so that they can only be moved by whole pixels.</summary>
    internal virtual bool StandsOnPixels => false;

    internal float Alpha => Around.Alpha * (_renderer?.Alpha ?? 1);
    internal void AlphaChanged() => Home?.Fade(this);
    internal void FadeTo(float alpha)
    {
        if (Around.Alpha == alpha) return;
        Around = Around with { Alpha = alpha };
        AlphaChanged();
    }

    /// <summary>Returns whether the graphic stops the pointer, considering all groups and masks above.</summary>
    internal bool Stops(Vector2 screen)
    {
        if (!PointerTarget || !IsActiveAndEnabled || Home is not { } canvas) return false;
        var camera = canvas.PointerCamera;
        return HitTest(screen, camera) && Masks.LetThrough(Transform, screen, camera) && CanvasGroup.TakesPointer(Transform);
    }

    /// <summary>Builds the mesh, including all mesh modifiers.</summary>
    internal void Draw(VertexBuilder v, bool modified)
    {
        Build(v);
        for (int i = 0; modified && i < SceneObject.Count; i++)
            if (SceneObject.Components[i] is MeshModifier { IsActiveAndEnabled: true } modifier) modifier.Run(v);
    }
}
