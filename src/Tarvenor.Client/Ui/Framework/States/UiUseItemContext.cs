namespace Tarvenor.Ui.Framework.States;

/// What the player is asked to confirm before items are used on something.
public record struct UiUseItemContext
{
    public string itemId, locaKeyHeadline, locaKeyHint, statusText;
    public int requiredAmount;
    public string itemTargetId;
    public Req.ItemTargetType itemTargetType;
    public SoundClip? confirmationSound;
}
