namespace Tarvenor.Ui.Hud;

/// <summary>A part of the in-game screen that a feature contributes. The main scene finds all classes that implement this interface.</summary>
public interface IHudPiece
{
    HudSlot Slot { get; }
    /// <summary>Within a slot, lower numbers come first: further back, or higher up in a column.</summary>
    int Order { get; }

    void AddTo(SceneObject parent);

    /// <summary>Adds all pieces of the slot to the parent, in their order.</summary>
    static void AddAll(HudSlot slot, SceneObject parent)
    {
        foreach (var piece in KnownTypes.CreateAll<IHudPiece>().Where(piece => piece.Slot == slot).OrderBy(piece => piece.Order)) piece.AddTo(parent);
    }
}
