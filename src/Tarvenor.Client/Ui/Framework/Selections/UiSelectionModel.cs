using Tarvenor.Frame;

namespace Tarvenor.Ui.Framework.Selections;

/// Remembers what the player has chosen.
public sealed class UiSelectionModel : TvModel, IUiSelectionModel
{
    public const int INVALID_SLOT_ID = -1;

    public int BuildingSlotId { get; set; } = INVALID_SLOT_ID;
}
