namespace Tarvenor.Engine;

/// Base class for everything that cameras render.
public abstract class Renderer : Component
{
    [Authored] Material[] _shared = [];
    List<Material>? _copies;
    Material? _own;
    int _place, _seen = int.MinValue;

    /// The first material. It is shared, so that a change affects all of its users.
    public Material? SharedMaterial
    {
        get => _own ?? (_shared.Length == 0 ? null : _shared[0]);
        set => SharedMaterials = value == null ? [] : [value, .. _shared.AsSpan(Math.Min(1, _shared.Length))];
    }
    /// One material per submesh. Additional materials draw the last submesh again.
    public Material[] SharedMaterials
    {
        get => _own == null ? _shared : [_own, .. _shared.AsSpan(1)];
        set => (_shared, _own) = (value, null);
    }

    /// An individual copy of the first material, which is created on first access and destroyed with the renderer. Such a renderer cannot be batched with
    /// others.
    public Material? Material
    {
        get
        {
            if (SharedMaterial is not { } material || _copies?.Contains(material) == true) return SharedMaterial;
            (_copies ??= []).Add(_own = new(material));
            return _own;
        }
        set => SharedMaterial = value;
    }

    /// Destroys the individual copy, so that the shared material is used again.
    public void DropOwnMaterial()
    {
        if (_own == null) return;
        _copies!.Remove(_own);
        Life.Destroy(_own);
        _own = null;
    }

    /// The bounding box in world space.
    public abstract Bounds Bounds { get; }
    [field: Authored] public bool CastShadows { get; set; } = true;
    [field: Authored] public string SortingLayer { get; set; } = "";
    [field: Authored] public int SortingOrder { get; set; }

    /// The colour of faces with the surface `Owned`. Renderers with different tints can still be batched.
    [field: Authored] public Color Tint { get; set; } = Color.White;
    /// The brightness of the outline that post-processing draws around the object, from 0 to 1.
    [field: Authored] public float Halo { get; set; }

    /// All enabled renderers, in no particular order.
    internal static List<Renderer> All { get; } = [];

    /// True if the renderer belongs to a canvas, which draws it after its graphics.
    internal bool IsOnCanvas { get; set; }

    internal int MaterialCount => _shared.Length;
    internal Material MaterialAt(int i) => i == 0 && _own != null ? _own : _shared[i];

    internal abstract void AddTo(DrawList list, Vector3 eye);
    /// Adds only the geometry.
    internal abstract void AddShadowTo(DrawList list);

    /// Returns true if the renderer was not visible in the last frame.
    internal bool Appears()
    {
        bool appears = _seen < Time.Frame - 1;
        _seen = Time.Frame;
        return appears;
    }

    internal override void Attach()
    {
        _place = All.Count;
        All.Add(this);
        if (SceneObject.Layer == Layers.Ui) Canvas.OrderChanged(Transform);
    }
    internal override void Detach()
    {
        All[_place] = All[^1];
        All[_place]._place = _place;
        All.RemoveAt(All.Count - 1);
        if (IsOnCanvas) Canvas.OrderChanged(Transform);
        IsOnCanvas = false;
    }
    internal override void Freed()
    {
        foreach (var material in _copies ?? []) Life.Destroy(material);
    }
}
