namespace Tarvenor.Engine.Testing;

/// <summary>Screenshots of tests.</summary>
public sealed partial class TestRig
{
    /// <summary>Writes a screenshot as a PNG. Skips the test if the machine has no OpenGL.</summary>
    public void Picture(string file)
    {
        bool drawn = Host.Gpu.Draws;
        NeedCard();
        if (!drawn) Step();
        File.WriteAllBytes(file, Host.TakePicture().EncodePng());
    }

    /// <summary>Enables rendering for the following frames, in software if necessary.</summary>
    internal static void NeedCard()
    {
        try
        {
            Host.OpenCard();
        }
        catch (NoScreenException e)
        {
            throw new InvalidOperationException("$XunitDynamicSkip$" + e.Message);
        }
    }
}
