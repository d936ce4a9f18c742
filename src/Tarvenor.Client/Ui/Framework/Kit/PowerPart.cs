namespace Tarvenor.Ui.Framework.Kit;

/// <summary>A node of the research tree, with its level and the progress of running research.</summary>
public sealed class PowerPart : Component
{
    [field: Authored] public Image Picture { get; set; }
    [field: Authored] public Image Ring { get; set; }
    [field: Authored] public Image Lock { get; set; }
    [field: Authored] public BarPart Progress { get; set; }
    [field: Authored] public PillPart Level { get; set; }

    public bool Chosen { set => Ring.SceneObject.SetActive(value); }

    /// <summary>True if the power cannot be researched yet.</summary>
    public bool Closed
    {
        set
        {
            Picture.Material = (value ? Art.Grey : null)!;
            Lock.Transform.Parent!.SceneObject.SetActive(value);
        }
    }

    /// <param name="share">The progress of the running research, 0 to 1; null if none is running.</param>
    public void ShowProgress(float? share)
    {
        Progress.SceneObject.SetActive(share != null);
        Progress.Value = share ?? 0;
    }
}
