/*
 * Follows the steps of moving a building through StepChanged and shows either a lasting
 * instruction or a brief toast. Show does all the display work. Cancelling only clears the
 * selection, and the plate is hidden when a step of None arrives.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Fields;

namespace Tarvenor.Ui.Hud.Moves;

/// <summary>Explains the next click while a building is being moved, and lets the player cancel.</summary>
public sealed class UiMoveGuide : UiView
{
    [Inject] public UiMoveStepChangedSignal StepChanged { get; set; }

    [Authored] public SceneObject m_plate;
    [Authored] public Text m_text;
    [Authored] public UiButton m_btCancel;

    public override void PostConstruct()
    {
        // Paired with the removal in PreDestruct, without which the signal would go on calling a
        // destroyed view.
        StepChanged.AddListener(Show);
        base.PostConstruct();
    }

    protected override void PreDestruct()
    {
        StepChanged.RemoveListener(Show);
        base.PreDestruct();
    }

    void Show(UiMoveStep step)
    {
        string building = UiTextTools.GetBuildingName(SelectionModel.BuildingType);
        // These two steps report a refused move. They return early, so a plate that is already up
        // keeps its instruction while the toast shows.
        if (step is UiMoveStep.Fixed or UiMoveStep.Misplaced)
        {
            UiToast.Show(this, step == UiMoveStep.Fixed
                ? UiTextTools.Fill("base.buildings.move_fixed", building)
                : UiTextTools.Localize("base.errors.3-1011"));
            return;
        }
        m_plate.SetActive(step != UiMoveStep.None);
        m_btCancel.SetClickCallback(OnBtCancel);
        m_btCancel.Get<ButtonPart>()!.Caption!.Value = UiTextTools.Localize("base.ui.CANCEL");
        // Every remaining step but ChoosePlace gets the text for choosing a building. That
        // includes None, where the plate is already hidden and the text is not seen.
        m_text.Value = step == UiMoveStep.ChoosePlace
            ? UiTextTools.Fill("base.buildings.move_choose_place", building)
            : UiTextTools.Localize("base.buildings.move_choose_building");
    }

    static bool OnBtCancel(UiButton button)
    {
        SelectionModel.Deselect();
        return true;
    }
}
