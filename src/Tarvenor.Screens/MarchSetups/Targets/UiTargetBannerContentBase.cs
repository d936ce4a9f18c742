/*
 * Gives the contents their common fields and a default start, in which Initialize writes the
 * stored colour and the localized label to the shared banner. Contents extend or replace that step
 * to add the picture, name and level of their target.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MarchSetups.Armies;

namespace Tarvenor.Ui.Screens.MarchSetups.Targets;

/// <summary>Describes one kind of target: what it is, and what the march does there.</summary>
public abstract class UiTargetBannerContentBase : UiView
{
    [Authored] public UiMarchSetupTargetBanner m_targetBanner;
    [Authored] public string m_targetActionLabelLocaKey = "";
    [Authored] public Color m_backgroundOverlayColor = Theme.Sky;
    [Authored] public Text m_name, m_level;

    public virtual void Initialize(UiMarchSetupViewModel viewModel)
    {
        m_targetBanner.SetOverlayColor(m_backgroundOverlayColor);
        m_targetBanner.SetTargetActionLabel(UiTextTools.Localize(m_targetActionLabelLocaKey));
    }

    /// <summary>The army changed.</summary>
    public virtual void OnDataChanged() { }

    /// <summary>
    /// A level of 0 or less empties the text, so no earlier level remains.
    /// </summary>
    protected void ShowLevel(int level) => m_level.Value = level > 0 ? UiTextTools.Fill("base.label.level_x", level) : "";
}
