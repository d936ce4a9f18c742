namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Sets a style switcher to "disabled" while any of the given objects is active.</summary>
public sealed class UiDisableStyleSwitcherByVisibility : Component
{
    [Authored] public SceneObject[] m_gameObjectsOr = [];
    [Authored] public UiStyleSwitcher m_styleSwitcher;

    protected override void OnFrame() => m_styleSwitcher.Disabled = Array.Exists(m_gameObjectsOr, static o => o.ActiveSelf);
}
