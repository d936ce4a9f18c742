using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Affairs;

/// Warns of enemies that march against the player, and once more at each of them.
public sealed class UiIncomingMarchOverlay : UiServerDrivenView
{
    [Authored] public SceneObject m_warning;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool isAttacked = Data.IncomingReportsDataProvider.IsAttackIncoming(isTargeted: true);
        m_warning.SetActive(isAttacked);
        if (isAttacked && updateType.HasFlag(UiLogicEventType.IncomingReportsData)) GameSounds.Play(GameSound.Attack);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.IncomingReportsData);
    }
}
