/*
 * Applies one guardian from the server to GuardiansModel, as an own one or a captive depending on
 * its owner, and keeps the selection from naming a guardian that was deleted.
 */
using Tarvenor.Model.Players;
using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Model.Guardians;

/// <summary>Stores or removes a guardian. A removed one is deselected.</summary>
public sealed class GuardiansModelUpdateCommand : ServerChangeCommand
{
    [Inject] public Resp.Guardian Guardian { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public GuardiansModel GuardiansModel { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }

    /// <summary>
    /// While the player info is missing, a guardian with an owner counts as a captive.
    /// </summary>
    bool IsOwn => Guardian.owner?.id == PlayerModel.PlayerInfo?.id;

    protected override void Save()
    {
        if (Guardian.owner == null) EngineLog.Report(new InvalidDataException($"Guardian {Guardian.id} has no owner"), this);
        else GuardiansModel.Update(Guardian, IsOwn);
    }

    protected override void Delete()
    {
        // Asked before Remove sends its signals, so the answer does not depend on what listeners
        // do to the selection.
        bool wasSelected = SelectionModel.SelectedGuardian.Names(Guardian);
        GuardiansModel.Remove(Guardian, IsOwn);
        if (wasSelected) SelectionModel.SelectedGuardian = UniqueGuardianStruct.Null;
    }
}
