namespace Tarvenor.Engine;

/// <summary>The parent, position, rotation and scale of an object in a left-handed coordinate system: x is right, y is up and z is forward.
/// The cached transformation is relative to the nearest canvas above, or to the world. So moving a canvas does not affect the objects below it.</summary>
public class Transform : Component
{
    static readonly Transform[] s_none = [];

    Transform[] _children = s_none;
    /// <summary>The last known sibling index, which has to be checked before use.</summary>
    int _knownIndex;
    Vector3 _position, _scale = Vector3.One;
    Quaternion _rotation = Quaternion.Identity;
    Matrix4x4 _placement;

    public Transform() => State |= ObjectState.Stale | ObjectState.Changed;

    public Transform? Parent { get; private set; }
    public Transform Root
    {
        get
        {
            var t = this;
            while (t.Parent != null) t = t.Parent;
            return t;
        }
    }
    public int ChildCount { get; private set; }
    public Transform Child(int i) => i < ChildCount ? _children[i] : throw new ArgumentOutOfRangeException(nameof(i));

    /// <summary>The index among the parent's children, or among the root objects of the scene.</summary>
    public int SiblingIndex
    {
        get => Parent == null ? SceneObject.Home!.Objects.IndexOf(SceneObject) : Parent.IndexOf(this);
        set
        {
            if (Parent == null || SiblingIndex == value) return;
            Parent.Remove(this);
            Parent.Insert(this, Math.Clamp(value, 0, Parent.ChildCount));
            Canvas.OrderChanged(this);
            Parent.TellChildrenChanged();
        }
    }
    public void SetFirst() => SiblingIndex = 0;
    public void SetLast()
    {
        if (Parent != null) SiblingIndex = Parent.ChildCount - 1;
    }

    public Vector3 LocalPosition
    {
        get => _position;
        set
        {
            if (_position != value) PlaceAt(value);
        }
    }
    public Vector3 LocalScale
    {
        get => _scale;
        set
        {
            if (_scale == value) return;
            _scale = value;
            Moved();
        }
    }
    public Quaternion LocalRotation
    {
        get => _rotation;
        set
        {
            if (_rotation == value) return;
            _rotation = value;
            Moved();
        }
    }
    /// <summary>The rotation in degrees about x, y and z.</summary>
    public Vector3 LocalAngles
    {
        get => Maths.ToAngles(_rotation);
        set => LocalRotation = Maths.FromAngles(value);
    }

    public Vector3 Position
    {
        get => World.Translation;
        set => LocalPosition = Parent == null ? value : Parent.ToLocal(value);
    }
    public Quaternion Rotation
    {
        get => Parent == null ? _rotation : Parent.Rotation * _rotation;
        set => LocalRotation = Parent == null ? value : Quaternion.Inverse(Parent.Rotation) * value;
    }
    /// <summary>The product of the scales of this object and its parents. Negative values mirror.</summary>
    public Vector3 WorldScale => Parent == null ? _scale : Parent.WorldScale * _scale;

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, World);
    public Vector3 ToLocal(Vector3 world)
    {
        var m = World;
        if (IsUpright(m) && m.M11 * m.M22 * m.M33 != 0) return (world - m.Translation) / new Vector3(m.M11, m.M22, m.M33);     // for most of the UI
        return Matrix4x4.Invert(m, out var back) ? Vector3.Transform(world, back) : Vector3.Zero;
    }
    public void LookAt(Vector3 target) => Rotation = Maths.LookRotation(target - Position, Vector3.UnitY);

    /// <summary>Set by each change of transformation, size or parent. Code that reads it has to reset it.</summary>
    public bool Changed
    {
        get => Is(ObjectState.Changed);
        set
        {
            if (!value) _ = Placement;      // updates the cached transformation, because further changes are only detected from an up-to-date one
            Mark(ObjectState.Changed, value);
        }
    }

    public void SetParent(Transform? parent, bool keepWorld = true)
    {
        MustExist();
        parent?.MustExist();
        if (SceneObject.Is(ObjectState.Ending)) throw new ObjectDestroyedException(Name);
        for (var t = parent; t != null; t = t.Parent)
            if (t == this) throw new InvalidOperationException($"\"{Name}\" cannot stand below itself");
        if (parent == Parent && (parent != null || SceneObject.Home!.IsLive)) return;

        var (position, rotation, scale) = keepWorld ? (Position, Rotation, WorldScale) : default;
        var old = Parent;
        Canvas.OrderChanged(this);
        Leave();
        if (parent != null) Enter(parent);
        else Scenes.ForNewObjects.Take(SceneObject);
        if (keepWorld) PutBack(position, rotation, scale);
        Activation.Update(SceneObject);
        Canvas.OrderChanged(this);
        TellParentChanged();
        old?.TellChildrenChanged();
        parent?.TellChildrenChanged();
    }

    internal bool IsFrame => (SceneObject.Carries & Carries.Canvas) != 0;

    /// <summary>The transformation relative to the nearest canvas above, or to the world.</summary>
    internal Matrix4x4 Placement
    {
        get
        {
            if (Is(ObjectState.Stale)) Refresh();
            return _placement;
        }
    }
    internal Matrix4x4 World
    {
        get
        {
            var placement = Placement;
            for (var t = Parent; t != null; t = t.Parent)
                if (t.IsFrame) return placement * t.World;
            return placement;
        }
    }

    internal virtual void PlaceAt(Vector3 local)
    {
        _position = local;
        Moved();
    }

    /// <summary>Marks the subtree as outdated. Stops at objects that are marked already, because everything below them is, too.</summary>
    internal void Moved()
    {
        if (Is(ObjectState.Stale)) return;
        State |= ObjectState.Stale | ObjectState.Changed;
        if (IsFrame) return;
        if ((SceneObject.Carries & Carries.Graphic) != 0) Graphic.Moved(SceneObject);
        for (int i = 0; i < ChildCount; i++) _children[i].Moved();
    }

    /// <summary>Called when a canvas was added or removed on the object, because the transformations below it are now relative to another space.</summary>
    internal void FrameChanged()
    {
        for (int i = 0; i < ChildCount; i++) _children[i].Moved();
        Canvas.OrderChanged(this);
    }

    internal virtual void CopyPlacement(Transform from)
    {
        _position = from._position;
        _rotation = from._rotation;
        _scale = from._scale;
    }

    internal virtual void Enter(Transform parent)
    {
        Parent = parent;
        parent.Insert(this, parent.ChildCount);
        State |= ObjectState.Changed;
        Moved();
    }

    internal void Lose(Transform child)
    {
        Remove(child);
        child.Parent = null;
        child.SceneObject.Home = Scenes.Nowhere;
    }

    void Leave()
    {
        if (Parent != null) Parent.Lose(this);
        else SceneObject.Home!.Objects.Remove(SceneObject);
        SceneObject.Home = null;
        Moved();
    }

    void PutBack(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        Position = position;
        Rotation = rotation;
        var outer = Parent?.WorldScale ?? Vector3.One;
        LocalScale = new(Over(scale.X, outer.X), Over(scale.Y, outer.Y), Over(scale.Z, outer.Z));
        static float Over(float a, float b) => b == 0 ? a : a / b;
    }

    static bool IsUpright(in Matrix4x4 m) => m.M12 == 0 && m.M13 == 0 && m.M21 == 0 && m.M23 == 0 && m.M31 == 0 && m.M32 == 0;

    void Refresh()
    {
        var local = _rotation.IsIdentity && _scale == Vector3.One
            ? Matrix4x4.Identity
            : Matrix4x4.CreateScale(_scale) * Matrix4x4.CreateFromQuaternion(_rotation);
        local.Translation = _position;
        _placement = Parent == null || Parent.IsFrame ? local : local * Parent.Placement;
        State &= ~ObjectState.Stale;
    }

    void Insert(Transform child, int at)
    {
        if (ChildCount == _children.Length) Array.Resize(ref _children, Math.Max(4, ChildCount * 2));
        Array.Copy(_children, at, _children, at + 1, ChildCount++ - at);
        _children[at] = child;
    }

    void Remove(Transform child)
    {
        int at = ChildCount > 0 && _children[ChildCount - 1] == child ? ChildCount - 1 : Array.IndexOf(_children, child, 0, ChildCount);
        Array.Copy(_children, at + 1, _children, at, --ChildCount - at);
        _children[ChildCount] = null!;
    }

    void TellParentChanged()
    {
        var list = ComponentLists.Rent();
        SceneObject.GetAllInChildren(list, inactive: true);
        foreach (var c in list)
            if (c.Is(ObjectState.Woken)) c.Run(Hook.ParentChanged);
        ComponentLists.Return(list);
    }

    void TellChildrenChanged()
    {
        if (this is RectTransform rect) Layouts.MarkDirty(rect);
        for (int i = 0; i < SceneObject.Count; i++)
            if (SceneObject.Components[i].Is(ObjectState.Woken)) SceneObject.Components[i].Run(Hook.ChildrenChanged);
    }

    /// <summary>Updates the indices of all children if one has moved, so that sorting many siblings does not search for each of them.</summary>
    int IndexOf(Transform child)
    {
        if ((uint)child._knownIndex < ChildCount && _children[child._knownIndex] == child) return child._knownIndex;
        child._knownIndex = -1;
        for (int i = 0; i < ChildCount; i++) _children[i]._knownIndex = i;
        return child._knownIndex;
    }
}
