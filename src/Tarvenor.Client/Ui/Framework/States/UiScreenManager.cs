/*
 * Keeps track of which of two screens is current and publishes itself through a static Instance.
 * The first frame opens the current screen, which is the login screen unless SelectScreen has run
 * before. SelectScreen closes the current screen, records the new type and opens that one.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Ingame;

namespace Tarvenor.Ui.Framework.States;

/// <summary>Owns the login screen and the in-game screen. The login screen is also shown while a scene loads.</summary>
public sealed class UiScreenManager : UiBehaviour, IUiScreenManager
{
    public enum Screen
    {
        Login = 0,
        Ingame = 1,
    }

    [Authored] public UiSceneLoader m_screenLogin;
    [Authored] public UiOpenCloseAnimator m_screenIngame;
    [Authored] public UiIngame m_ingame;
    Screen m_currentScreenType = Screen.Login;

    static UiScreenManager() => Statics.OnReset(() => Instance = null);

    public UiScreenManager() => Instance = this;

    public static IUiScreenManager? Instance { get; set; }

    IUiIngame IUiScreenManager.Ingame => m_ingame;

    /// <summary>Always answers false.</summary>
    public bool SelectScreen(Screen type)
    {
        // A repeated request stops here, so the open screen is not closed and opened again.
        if (type == m_currentScreenType) return false;
        CloseScreen(m_currentScreenType);
        m_currentScreenType = type;
        OpenScreen(type);
        return false;
    }

    /// <summary>
    /// Leaves m_currentScreenType as it is; only SelectScreen changes it.
    /// </summary>
    public bool CloseScreen(Screen type)
    {
        if (type == Screen.Ingame) m_screenIngame.Close();
        else m_screenLogin.Close(immediate: false);
        return true;
    }

    public void OpenScreen(Screen type)
    {
        if (type == Screen.Ingame) m_screenIngame.Open();
        else m_screenLogin.Open(null, immediate: false);
    }

    protected override void OnFirstFrame() => OpenScreen(m_currentScreenType);
}
