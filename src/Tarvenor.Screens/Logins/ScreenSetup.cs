namespace Tarvenor.Ui.Screens.Logins;

/// <summary>What the login screen shows for one of its purposes.</summary>
public sealed class ScreenSetup
{
    public string m_name = "";
    public bool m_showTarvenorLogo, m_showLoadingIndicator, m_showLoadingText, m_showProgressText, m_showTip, m_showQuillmareLogo;
    public string m_loadingTextlocalizationKey = "";
    /// <summary>The part of the picture that fills the window.</summary>
    public Rect m_imageUv = new(0, 0, 1, 1);
}
