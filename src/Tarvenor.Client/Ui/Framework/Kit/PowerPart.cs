namespace Tarvenor.Ui.Framework.Kit;

/// A power of the research tree, with its level and, while it is researched, how far that has come.
public sealed class PowerPart : Component
{
    [field: Authored] public Image Picture { get; set; }
    [field: Authored] public Image Ring { get; set; }
    [field: Authored] public Image Lock { get; set; }
    [field: Authored] public BarPart Progress { get; set; }
    [field: Authored] public PillPart Level { get; set; }

    public bool Chosen { set => Ring.SceneObject.SetActive(value); }

    /// Cannot be researched yet.
    public bool Closed
    {
        set
        {
            Picture.Material = (value ? Art.Grey : null)!;
            Lock.Transform.Parent!.SceneObject.SetActive(value);
        }
    }

    /// <param name="share">Of the research that runs, 0..1; none: nothing runs.</param>
    public void ShowProgress(float? share)
    {
        Progress.SceneObject.SetActive(share != null);
        Progress.Value = share ?? 0;
    }
}
