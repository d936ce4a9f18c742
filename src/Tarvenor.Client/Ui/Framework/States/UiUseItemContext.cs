namespace Tarvenor.Ui.Framework.States;

/// <summary>What the player is asked to confirm before items are used on something.</summary>
public record struct UiUseItemContext
{
    public string itemId, locaKeyHeadline, locaKeyHint, statusText;
    public int requiredAmount;
    public string itemTargetId;
    public Req.ItemTargetType itemTargetType;
    public SoundClip? confirmationSound;
}
