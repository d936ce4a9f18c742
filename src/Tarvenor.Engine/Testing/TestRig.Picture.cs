namespace Tarvenor.Engine.Testing;

/// Screenshots of tests.
public sealed partial class TestRig
{
    /// Writes a screenshot as a PNG. Skips the test if the machine has no OpenGL.
    public void Picture(string file)
    {
        bool drawn = Host.Gpu.Draws;
        NeedCard();
        if (!drawn) Step();
        File.WriteAllBytes(file, Host.TakePicture().EncodePng());
    }

    /// Enables rendering for the following frames, in software if necessary.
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
