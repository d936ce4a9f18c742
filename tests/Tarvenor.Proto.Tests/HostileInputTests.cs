namespace Tarvenor.Proto.Tests;

public class HostileInputTests
{
    const string PREFIX = "com.quillmare.tarvenor.proto.";

    [Theory]
    [InlineData("request.Parameter", "0A FFFFFFFF07 61")]                       // a length beyond the end
    [InlineData("request.Parameter", "0A FFFFFFFFFFFFFFFFFF01 61")]             // a length that is negative if it is truncated to 32 bits
    [InlineData("request.Parameter", "0A")]                                     // truncated before the length
    [InlineData("request.Parameter", "0A 80")]                                  // truncated within the length
    [InlineData("request.Parameter", "0801")]                                   // a number instead of a string
    [InlineData("request.Parameter", "00")]                                     // field 0
    [InlineData("request.Parameter", "FAFFFFFFFF01 00")]                        // a key with more than 32 bits
    [InlineData("request.Parameter", "CC3E")]                                   // the end of a group without a beginning
    [InlineData("request.Parameter", "CB3E 0801")]                              // a group without an end
    [InlineData("request.Parameter", "CB3E D43E")]                              // a group with the end of another one
    [InlineData("request.Parameter", "CF3E")]                                   // an undefined wire type
    [InlineData("request.PlayerId", "08 FFFFFFFFFFFFFFFFFFFF01")]               // eleven bytes for a varint
    [InlineData("request.PlayerId", "0A 01 05")]                                // a string instead of a number
    [InlineData("request.Monster", "31 00000000")]                              // half a double
    [InlineData("response.MapCity", "0A 02 0A 05 6162636465")]                  // a field that extends beyond its message
    [InlineData("shared.MapSectors", "22 02 0180")]                             // a number that extends beyond its packed block
    public void Broken_bytes_are_refused(string name, string hex)
    {
        var message = MessageRegistry.Create(PREFIX + name)!;
        byte[] bytes = Convert.FromHexString(hex.Replace(" ", ""));
        Assert.Throws<WireException>(() => message.Read(bytes));
    }

    [Fact]
    public void Deep_nesting_is_refused()
    {
        byte[] groups = [.. Enumerable.Repeat<byte>(0x7B, 1_000_000)];
        Assert.Throws<WireException>(() => new Req.Parameter().Read(groups));
    }

    [Theory]                                        // one megabyte each, divided into many pieces
    [InlineData("request.Parameter", "78010A00", false)]                        // unknown fields between known ones
    [InlineData("response.Notification", "1201610A00", true)]                   // byte by byte
    public void Many_small_pieces_are_not_copied_over_and_over(string name, string piece, bool isRefused)
    {
        byte[] bytes = [.. Enumerable.Repeat(Convert.FromHexString(piece), 250_000).SelectMany(part => part)];
        var message = MessageRegistry.Create(PREFIX + name)!;
        long before = GC.GetAllocatedBytesForCurrentThread();
        Assert.Equal(isRefused, Record.Exception(() => message.Read(bytes)) is WireException);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 200L * bytes.Length);      // copying each time would take 25,000 times
    }

    [Fact]
    public void Damaged_messages_are_read_or_refused_and_nothing_else()
    {
        const int ROUNDS = 60_000;
        var dice = new Random(7);
        var messages = new RandomMessages(7);
        var samples = MessageRegistry.Names.Select(name => (Name: name, Bytes: messages.Create(MessageRegistry.TypeOf(name)!).ToBytes())).ToArray();
        WireMessage.Read<Req.Parameter>([0x0A, 1, (byte)'a']);      // initialises the cache of known texts, which is not measured
        int read = 0;
        for (int round = 0; round < ROUNDS; round++)
        {
            var (name, valid) = samples[round % samples.Length];
            byte[] damaged = Damage(valid, dice);
            long before = GC.GetAllocatedBytesForCurrentThread();
            var message = MessageRegistry.Create(name)!;
            var error = Record.Exception(() => message.Read(damaged));
            long allocated = GC.GetAllocatedBytesForCurrentThread() - before;

            string which = $"round {round}, {name}, {Convert.ToHexString(damaged.AsSpan(0, Math.Min(damaged.Length, 200)))}";
            Assert.True(error is null or WireException, $"{which}: {error}");
            Assert.True(allocated < 20_000 + 300L * damaged.Length, $"{which}: {allocated} bytes reserved for {damaged.Length}");
            if (error != null) continue;
            read++;
            message.ToBytes();                      // every message that can be decoded can also be encoded
        }
        Assert.InRange(read, ROUNDS / 20, ROUNDS * 19 / 20);        // otherwise the damage is too small or too large for a meaningful test
    }

    static byte[] Damage(byte[] valid, Random dice)
    {
        var bytes = valid.ToList();
        for (int times = dice.Next(1, 4); times > 0 && bytes.Count > 0; times--)
        {
            int at = dice.Next(bytes.Count);
            int length = dice.Next(Math.Min(16, bytes.Count - at) + 1);
            switch (dice.Next(6))
            {
                case 0: bytes[at] = (byte)dice.Next(256); break;
                case 1: bytes[at] ^= (byte)(1 << dice.Next(8)); break;
                case 2: bytes.RemoveRange(at, length); break;
                case 3: bytes.InsertRange(at, bytes.GetRange(at, length)); break;
                case 4: bytes.InsertRange(at, [0xFF, 0xFF, 0xFF, 0xFF, (byte)dice.Next(128)]); break;
                default: bytes.RemoveRange(at, bytes.Count - at); break;
            }
        }
        return [.. bytes];
    }
}
