using Tarvenor.Model.Players;
using Tarvenor.Net;
using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Model.Guardians;

/// Stores what the server says about a guardian, and deselects one that is gone.
public sealed class GuardiansModelUpdateCommand : Command
{
    [Inject] public Resp.Guardian Guardian { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public GuardiansModel GuardiansModel { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }

    public override void Execute()
    {
        if (Guardian.owner == null)
        {
            EngineLog.Report(new InvalidDataException($"Guardian {Guardian.id} has no owner"), this);
            return;
        }
        bool isOwn = Guardian.owner.id == PlayerModel.PlayerInfo?.id;
        if (ActionType != ServerActionType.DELETE)
        {
            GuardiansModel.Update(Guardian, isOwn);
            return;
        }
        bool wasSelected = SelectionModel.SelectedGuardian.Names(Guardian);
        GuardiansModel.Remove(Guardian, isOwn);
        if (wasSelected) SelectionModel.SelectedGuardian = UniqueGuardianStruct.Null;
    }
}
