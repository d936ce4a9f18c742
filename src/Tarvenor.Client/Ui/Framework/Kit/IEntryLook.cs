namespace Tarvenor.Ui.Framework.Kit;

/// <summary>The look of a list entry that can be selected or locked.</summary>
public interface IEntryLook
{
    bool Chosen { get; set; }
    bool Closed { get; set; }
}
