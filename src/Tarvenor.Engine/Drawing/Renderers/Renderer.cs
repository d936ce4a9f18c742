namespace Tarvenor.Engine;

/// Something that cameras see.
public abstract class Renderer : Component
{
    [Authored] Material[] _shared = [];
    [Authored] bool _receiveShadows = true, _castShadows = true;
    [Authored] string _sortingLayer = "";
    [Authored] int _sortingOrder;
    [Authored] Color _tint = Color.White;
    [Authored] float _halo;
    Material[]? _own;
    int _place, _seen = int.MinValue;

    /// The material as assigned: a change of it shows on all its users.
    public Material? SharedMaterial
    {
        get => _shared.Length == 0 ? null : _shared[0];
        set => SharedMaterials = value == null ? [] : [value, .. _shared.AsSpan(Math.Min(1, _shared.Length))];
    }
    /// One for each part of the mesh. More materials than parts draw the last part again.
    public Material[] SharedMaterials
    {
        get => _shared;
        set
        {
            DropOwn();
            _shared = value;
        }
    }

    /// A copy for this renderer alone, made at the first access and destroyed with it.
    public Material? Material
    {
        get
        {
            if (_own == null && _shared.Length > 0) _own = _shared = [.. _shared.Select(m => new Material(m))];
            return SharedMaterial;
        }
        set => SharedMaterial = value;
    }

    /// The box around it in the world.
    public abstract Bounds Bounds { get; }
    public bool ReceiveShadows { get => _receiveShadows; set => _receiveShadows = value; }
    public bool CastShadows { get => _castShadows; set => _castShadows = value; }
    public string SortingLayer { get => _sortingLayer; set => _sortingLayer = value; }
    public int SortingOrder { get => _sortingOrder; set => _sortingOrder = value; }

    /// What faces painted as `Owned` are coloured with. It differs freely between renderers that share a material.
    public Color Tint { get => _tint; set => _tint = value; }
    /// 0..1: how bright an outline the last pass of the picture gives it.
    public float Halo { get => _halo; set => _halo = value; }

    /// All that are on, in no order.
    internal static List<Renderer> All { get; } = [];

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
    }
    internal override void Detach()
    {
        All[_place] = All[^1];
        All[_place]._place = _place;
        All.RemoveAt(All.Count - 1);
    }
    internal override void Freed() => DropOwn();

    void DropOwn()
    {
        foreach (var material in _own ?? []) Life.Destroy(material);
        _own = null;
    }
}
