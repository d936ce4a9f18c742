namespace Tarvenor.Ui.Framework.Styles;

/// Greys something out while one of several objects is switched on.
public sealed class UiDisableStyleSwitcherByVisibility : Component
{
    [Authored] public SceneObject[] m_gameObjectsOr = [];
    [Authored] public UiStyleSwitcher m_styleSwitcher;

    protected override void OnFrame() => m_styleSwitcher.Disabled = Array.Exists(m_gameObjectsOr, static o => o.ActiveSelf);
}
