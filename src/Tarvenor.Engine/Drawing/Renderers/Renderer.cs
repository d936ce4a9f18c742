namespace Tarvenor.Engine;

/// Something that cameras see.
public abstract class Renderer : Component
{
    [Authored] Material[] _shared = [];
    [Authored] bool _receiveShadows = true, _castShadows = true;
    [Authored] string _sortingLayer = "";
    [Authored] int _sortingOrder;
    Material[]? _own;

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

    internal override void Freed() => DropOwn();

    void DropOwn()
    {
        foreach (var material in _own ?? []) Life.Destroy(material);
        _own = null;
    }
}
