namespace Tarvenor.Ui.Screens.Logins;

/// What the login screen shows for one of its purposes.
public sealed class ScreenSetup
{
    public string m_name = "";
    public bool m_showTarvenorLogo, m_showLoadingIndicator, m_showLoadingText, m_showProgressText, m_showTip, m_showQuillmareLogo;
    public string m_loadingTextlocalizationKey = "";
    /// The part of the picture that fills the window.
    public Rect m_imageUv = new(0, 0, 1, 1);
}
