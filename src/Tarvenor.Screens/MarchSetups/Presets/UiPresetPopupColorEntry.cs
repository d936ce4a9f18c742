/*
 * Draws one colour swatch in the preset popup's list, which fills each entry through Show; the
 * tick follows the selected state that the list reports.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.MarchSetups.Presets;

/// <summary>One colour.</summary>
public sealed class UiPresetPopupColorEntry : UiListEntry
{
    [Authored] public Plate m_tint;
    [Authored] public SceneObject m_tick;

    public void Show(Color color) => m_tint.Look = new(Looks.Fill(12, color));

    protected override void OnSelectedStateChanged(bool selected) => m_tick.SetActive(selected);
}
