namespace Tarvenor.Engine;

/// Something drawn in the user interface. Heirs write what they look like in `Build`; it is asked for at most once a frame, and only after
/// something changed. Fading and moving whole canvases asks nobody.
public abstract class Graphic : Component
{
    CanvasRenderer? _renderer;

    // How it stands in its canvas, written when the canvas finds its order.
    internal Canvas? Home;
    internal CanvasRange Range;
    internal int Seen;
    /// Masks stand beside it: nothing is drawn across it.
    internal bool IsBorder;
    internal Surroundings Around = new(null, 0, 1);
    internal Look Look;

    public static Material DefaultMaterial => field ??= new(Shader.Find("Ui/Default"));

    [field: Authored] public Color Color { get; set => Change(ref field, value); } = Color.White;
    /// Without one of its own, the plain one of the user interface.
    [field: Authored] public Material Material { get => field.OrNone() ?? DefaultMaterial; set => Change(ref field!, value); }
    /// What it is drawn with in the end.
    public virtual Material MaterialForRendering => Material;
    /// None is a white one.
    public virtual Texture? MainTexture => null;
    /// Whether the pointer stops here.
    [field: Authored] public bool PointerTarget { get; set; } = true;

    /// The nearest one above.
    public Canvas? Canvas => Home ?? Canvas.Above(Transform);
    public CanvasRenderer Renderer => _renderer ??= new(this);

    /// Raised by each call of the two marks below.
    public event Action? MeshDirty, LayoutDirty;

    protected abstract void Build(VertexBuilder v);

    /// Whether the pointer meets it. Masks, groups and canvases are asked apart.
    public virtual bool HitTest(Vector2 screen, Camera? camera) =>
        Rects.ScreenToLocal(OwnRect, screen, camera, out var local) && Area.Contains(local);

    /// It looks different: it is built anew in this frame, or in the next one if it was built already.
    public void MarkMeshDirty()
    {
        MeshDirty?.Invoke();
        if (Is(ObjectState.Dirty)) return;
        UiRebuilds.NoteMesh(this);
        State |= ObjectState.Dirty;
        Home?.Queue(this);
    }

    /// It wants another size.
    public void MarkLayoutDirty()
    {
        LayoutDirty?.Invoke();
        if (IsActiveAndEnabled) Layouts.MarkDirty(OwnRect);
    }

    /// Leads `Renderer.Alpha` to a value, in game time or in real time.
    public void CrossFadeAlpha(float to, float seconds, bool unscaled) => AlphaFades.Start(this, to, seconds, unscaled);

    /// The room to draw in, in its own space.
    protected Rect Area => OwnRect.Rect;
    protected RectTransform OwnRect => SceneObject.Rect ?? throw new InvalidOperationException($"the graphic on \"{Name}\" has no rectangle");

    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        MarkMeshDirty();
    }

    /// What only moves keeps its mesh.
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

    /// Another number of pixels for each unit. What depends on it has to be measured again.
    internal virtual void ScaleChanged() => MarkMeshDirty();

    /// Its whole rectangle counts as covered, so that a growing bar does not change the order of drawing.
    internal virtual bool KeepsArea => false;

    /// Each of its vertices belongs on a certain pixel, so it can be moved by whole ones only.
    internal virtual bool StandsOnPixels => false;

    internal float Alpha => Around.Alpha * (_renderer?.Alpha ?? 1);
    internal void AlphaChanged() => Home?.Fade(this);
    internal void FadeTo(float alpha)
    {
        if (Around.Alpha == alpha) return;
        Around = Around with { Alpha = alpha };
        AlphaChanged();
    }

    /// Whether the pointer ends here, with everything that stands above considered.
    internal bool Stops(Vector2 screen)
    {
        if (!PointerTarget || !IsActiveAndEnabled || Home is not { } canvas) return false;
        var camera = canvas.PointerCamera;
        return HitTest(screen, camera) && Masks.LetThrough(Transform, screen, camera) && CanvasGroup.TakesPointer(Transform);
    }

    /// With everything that modifiers make of it.
    internal void Draw(VertexBuilder v, bool modified)
    {
        Build(v);
        for (int i = 0; modified && i < SceneObject.Count; i++)
            if (SceneObject.Components[i] is MeshModifier { IsActiveAndEnabled: true } modifier) modifier.Run(v);
    }
}
