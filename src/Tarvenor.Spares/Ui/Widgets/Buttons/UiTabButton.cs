/*
 * A click updates Selected on the tabs under the same parent and then runs ClickCallback, which
 * therefore sees the new selection.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>A tab among its siblings. A click selects it and deselects the others.</summary>
public sealed class UiTabButton : UiBehaviour
{
    public UiButton.CbClick? ClickCallback { get; set; }

    /// <summary>
    /// Recolours this tab only; siblings change only through a click.
    /// </summary>
    public bool Selected
    {
        get;
        set
        {
            field = value;
            if (Get<ButtonPart>() is { } look) look.Kind = value ? ButtonKind.Yellow : ButtonKind.DarkBlue;
        }
    }

    protected override void OnFirstFrame() => Get<UiButton>()?.SetClickCallback(OnClick);

    bool OnClick(UiButton button)
    {
        List<UiTabButton> siblings = [];
        Transform.Parent!.SceneObject.GetAllInChildren(siblings);
        foreach (var tab in siblings) tab.Selected = tab == this;
        // Without a callback the click returns false, though the tab is selected.
        return ClickCallback?.Invoke(button) ?? false;
    }
}
