/*
 * Shows the title and objects of one options section, together with the server's name and the
 * client's version. The section lives in the static SelectionModel and not in the dialog, so it
 * can be chosen before the dialog starts to listen. Switch writes it there, and UpdateDisplayMode
 * reads it back to set the title and the visible objects. A changed login model only marks the
 * view dirty, which concerns the server line and not the section.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.Devices;
using Tarvenor.Frame.Logins;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Menus;

namespace Tarvenor.Ui.Screens.Preferences;

/// <summary>Shows one section of the options: the one that is selected in the selection model.</summary>
public sealed class UiOptionsDialog : UiServerDrivenView
{
    /// <summary>A section and the objects that are only visible in it.</summary>
    public readonly record struct OptionSection(OptionsSectionMode m_mode, params SceneObject[] m_objects);

    [Authored] public UiDialog m_dialog;
    [Authored] public OptionSection[] m_sections = [];
    [Authored] public Text m_title, m_serverName, m_clientVersion;

    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public LoginModelChangedSignal LoginModelChanged { get; set; }

    static OptionsSectionMode CurrentSectionMode => SelectionModel.SelectedOptionsSection;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        SetServerInfo();
        SetBuildVersion();
    }

    /// <summary>Switches from the options to one of their further sections. Closing it leads back to them.</summary>
    public void ShowFurtherSection(OptionsSectionMode section)
    {
        Switch(section);
        m_dialog.EnableBackButton(_ =>
        {
            Switch(OptionsSectionMode.Options);
            // Puts the back button into the same state that AddListeners gives it, so this handler
            // serves for one step back.
            m_dialog.EnableBackButton(null, useBackImage: false);
            return false;
        }, useBackImage: true);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        LoginModelChanged.AddListener(OnLoginModelChanged);
        m_dialog.EnableBackButton(null, useBackImage: false);
        // Applies a section that was selected before the dialog began to listen.
        UpdateDisplayMode();
    }

    protected override void RemoveListeners()
    {
        LoginModelChanged.RemoveListener(OnLoginModelChanged);
        base.RemoveListeners();
    }

    void Switch(OptionsSectionMode section)
    {
        // Has to precede the update, which takes the section from the model and not from a
        // parameter.
        SelectionModel.SelectedOptionsSection = section;
        UpdateDisplayMode();
    }

    void UpdateDisplayMode()
    {
        // The name of the enum member is part of the key: Options gives
        // "base.options.section_Options". Renaming a member therefore needs a new text key.
        m_title.Value = UiTextTools.Localize($"base.options.section_{CurrentSectionMode}");
        // Objects are set section by section, so one that is listed under two sections keeps the
        // result of the later one. List an object only once.
        foreach (var (mode, objects) in m_sections)
            foreach (var part in objects) part.SetActive(mode == CurrentSectionMode);
    }

    /// <summary>A name without its domain, or a whole address.</summary>
    static string ShortNameOf(string host) => char.IsAsciiDigit(host.FirstOrDefault()) ? host : host.Split('.')[0];

    /// <summary>
    /// A host "alpha.beta.gamma" is shown as "alpha", while one that begins with a digit is shown
    /// whole. An empty host gives an empty name, but null would throw.
    /// </summary>
    void SetServerInfo() => m_serverName.Value = UiTextTools.Fill("base.options.server", ShortNameOf(LoginModel.HostName), MainContext.HTTP_API_VERSION);
    /// <summary>
    /// TrimEnd removes the space that is left over when there is no build job number.
    /// </summary>
    void SetBuildVersion() => m_clientVersion.Value = $"{ApplicationInfo.Name} {ApplicationInfo.Version} {ApplicationInfo.BuildJobNumber}".TrimEnd();

    void OnLoginModelChanged() => NotifyDirty();
}
