namespace Tarvenor.Ui.Hud;

/// A part of the in-game screen that a feature contributes. The main scene finds all classes that implement this interface.
public interface IHudPiece
{
    HudSlot Slot { get; }
    /// Within a slot, lower numbers come first: further back, or higher up in a column.
    int Order { get; }

    void AddTo(SceneObject parent);

    /// Adds all pieces of the slot to the parent, in their order.
    static void AddAll(HudSlot slot, SceneObject parent)
    {
        foreach (var piece in KnownTypes.CreateAll<IHudPiece>().Where(piece => piece.Slot == slot).OrderBy(piece => piece.Order)) piece.AddTo(parent);
    }
}
