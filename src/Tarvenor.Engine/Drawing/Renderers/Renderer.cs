namespace Tarvenor.Engine;

/// <summary>Base class for everything that cameras render.</summary>
public abstract class Renderer : Component
{
    [Authored] Material[] _shared = [];
    List<Material>? _copies;
    Material? _own;
    int _place, _seen = int.MinValue;

    /// <summary>The first material. It is shared, so that a change affects all of its users.</summary>
    public Material? SharedMaterial
    {
        get => _own ?? (_shared.Length == 0 ? null : _shared[0]);
        set => SharedMaterials = value == null ? [] : [value, .. _shared.AsSpan(Math.Min(1, _shared.Length))];
    }
    /// <summary>One material per submesh. Additional materials draw the last submesh again.</summary>
    public Material[] SharedMaterials
    {
        get => _own == null ? _shared : [_own, .. _shared.AsSpan(1)];
        set => (_shared, _own) = (value, null);
    }

    /// <summary>An individual copy of the first material, which is created on first access and destroyed with the renderer. Such a renderer cannot be batched
    /// with others.</summary>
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

    /// <summary>Destroys the individual copy, so that the shared material is used again.</summary>
    public void DropOwnMaterial()
    {
        if (_own == null) return;
        _copies!.Remove(_own);
        Life.Destroy(_own);
        _own = null;
    }

    /// <summary>The bounding box in world space.</summary>
    public abstract Bounds Bounds { get; }
    [field: Authored] public bool CastShadows { get; set; } = true;
    [field: Authored] public string SortingLayer { get; set; } = "";
    [field: Authored] public int SortingOrder { get; set; }

    /// <summary>The colour of faces with the surface `Owned`. Renderers with different tints can still be batched.</summary>
    [field: Authored] public Color Tint { get; set; } = Color.White;
    /// <summary>The brightness of the outline that post-processing draws around the object, from 0 to 1.</summary>
    [field: Authored] public float Halo { get; set; }

    /// <summary>All enabled renderers, in no particular order.</summary>
    internal static List<Renderer> All { get; } = [];

    /// <summary>True if the renderer belongs to a canvas, which draws it after its graphics.</summary>
    internal bool IsOnCanvas { get; set; }

    internal int MaterialCount => _shared.Length;
    internal Material MaterialAt(int i) => i == 0 && _own != null ? _own : _shared[i];

    internal abstract void AddTo(DrawList list, Vector3 eye);
    /// <summary>Adds only the geometry.</summary>
    internal abstract void AddShadowTo(DrawList list);

    /// <summary>Returns true if the renderer was not visible in the last frame.</summary>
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
