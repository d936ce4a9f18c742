namespace Tarvenor.Ui.Framework.Styles;

/// A look that many parts of the screen share, and that never changes. A property that a style leaves out comes from its parent;
/// one that no parent has either reads as none, and the part keeps what it has.
public abstract class UiStyle : EngineObject
{
    public UiStyle? Parent { get; init; }

    public abstract void ApplyToGameObject(SceneObject target);

    /// False for a skin that is off.
    public bool ApplyToSkin(UiSkin skin)
    {
        if (!skin.IsActiveAndEnabled) return false;
        ApplyToGameObject(skin.SceneObject);
        return true;
    }

    /// A property is inherited only as far as the parents are of the class that declares it.
    protected T? ParentStyle<T>() where T : UiStyle => Parent as T;

    /// Adds the component only to switch it on. None if it is to be off and was never there.
    protected static T? EnableComponent<T>(SceneObject target, bool enable) where T : Component, new()
    {
        var component = enable ? target.GetOrAdd<T>() : target.Get<T>();
        component?.Enabled = enable;
        return component;
    }
}
