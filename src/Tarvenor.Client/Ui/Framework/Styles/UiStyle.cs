namespace Tarvenor.Ui.Framework.Styles;

/// <summary>An immutable set of properties that many objects share. A property that is not set is inherited from the parent style;
/// if no parent sets it either, it is null and the object keeps its own value.</summary>
public abstract class UiStyle : EngineObject
{
    public UiStyle? Parent { get; init; }

    public abstract void ApplyToGameObject(SceneObject target);

    /// <summary>Returns false if the skin is disabled.</summary>
    public bool ApplyToSkin(UiSkin skin)
    {
        if (!skin.IsActiveAndEnabled) return false;
        ApplyToGameObject(skin.SceneObject);
        return true;
    }

    /// <summary>Inheritance ends at the first parent that is not of the class which declares the property.</summary>
    protected T? ParentStyle<T>() where T : UiStyle => Parent as T;

    /// <summary>Adds the component if it is to be enabled. Returns null if it is to be disabled and does not exist.</summary>
    protected static T? EnableComponent<T>(SceneObject target, bool enable) where T : Component, new()
    {
        var component = enable ? target.GetOrAdd<T>() : target.Get<T>();
        component?.Enabled = enable;
        return component;
    }
}
