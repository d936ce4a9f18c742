/*
 * Shows one delay in the list of waiting times, as the text found under the given key.
 */
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.MarchSetups.Launches;

/// <summary>One waiting time.</summary>
public sealed class UiRallyStartDelayOption : UiListEntry
{
    [Authored] public Text m_durationLabel;

    public void Initialize(string key) => m_durationLabel.Value = UiTextTools.Localize(key);
}
