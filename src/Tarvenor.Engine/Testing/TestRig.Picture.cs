namespace Tarvenor.Engine.Testing;

/// Pictures of what a test sees.
public sealed partial class TestRig
{
    /// Writes a PNG of what the window would show. Without any OpenGL on the machine, the test counts as skipped.
    public void Picture(string file)
    {
        bool drawn = Host.Gpu.Draws;
        NeedCard();
        if (!drawn) Step();
        File.WriteAllBytes(file, Host.TakePicture().EncodePng());
    }

    /// From now on frames have pixels, drawn in software if need be.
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
