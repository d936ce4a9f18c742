namespace Tarvenor.Engine;

/// Something that cameras see.
public abstract class Renderer : Component
{
    [Authored] Material[] _shared = [];
    List<Material>? _copies;
    Material? _own;
    int _place, _seen = int.MinValue;

    /// The first material as assigned: a change of it shows on all its users.
    public Material? SharedMaterial
    {
        get => _own ?? (_shared.Length == 0 ? null : _shared[0]);
        set => SharedMaterials = value == null ? [] : [value, .. _shared.AsSpan(Math.Min(1, _shared.Length))];
    }
    /// One for each part of the mesh. More materials than parts draw the last part again.
    public Material[] SharedMaterials
    {
        get => _own == null ? _shared : [_own, .. _shared.AsSpan(1)];
        set => (_shared, _own) = (value, null);
    }

    /// A copy of the first material for this renderer alone, made at the first access and destroyed with it. It is not drawn together with others.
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

    /// Destroys the copy of the first material, so that the shared one shows again.
    public void DropOwnMaterial()
    {
        if (_own == null) return;
        _copies!.Remove(_own);
        Life.Destroy(_own);
        _own = null;
    }

    /// The box around it in the world.
    public abstract Bounds Bounds { get; }
    [field: Authored] public bool ReceiveShadows { get; set; } = true;
    [field: Authored] public bool CastShadows { get; set; } = true;
    [field: Authored] public string SortingLayer { get; set; } = "";
    [field: Authored] public int SortingOrder { get; set; }

    /// What faces painted as `Owned` are coloured with. It differs freely between renderers that share a material.
    [field: Authored] public Color Tint { get; set; } = Color.White;
    /// 0..1: how bright an outline the last pass of the picture gives it.
    [field: Authored] public float Halo { get; set; }

    /// All that are on, in no order.
    internal static List<Renderer> All { get; } = [];

    /// It stands on a canvas of the window, which draws it after its own pictures.
    internal bool IsOnCanvas { get; set; }

    internal int MaterialCount => _shared.Length;
    internal Material MaterialAt(int i) => i == 0 && _own != null ? _own : _shared[i];

    internal abstract void AddTo(DrawList list, Vector3 eye);
    /// Only the shape.
    internal abstract void AddShadowTo(DrawList list);

    /// True if it was not in the last frame's picture.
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
