/*
 * Tests the helpers in Core, each test on its own: strings changed in place, ring buffers, cancel
 * tokens, folders, partial streams, serialisable containers, primes and singletons. The
 * constructor resets the static Host and sends the static Log.Sink into errors, so a test can
 * count the messages. Dispose puts the old sink back and deletes the instance's temporary folder.
 * Director and Keeper exist only to try the two singleton base classes.
 */
using System.Net;
using System.Net.Sockets;
using System.Runtime.Serialization;
using System.Text;
using Core;
using Engine;
using Xunit;

namespace Tests;

public sealed class LibraryTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;
    /// <summary>
    /// Field initialisers run before the constructor body, so this is still the sink from before
    /// the test.
    /// </summary>
    private readonly Action<LogLevel, string> log = Log.Sink;
    private readonly List<string> errors = [];

    public LibraryTests()
    {
        // Host is shared by the process, and the singleton test quits it. Without the reset, later
        // tests would run in a program that has ended.
        Host.Reset();
        Log.Sink = (_, text) => errors.Add(text);
    }

    public void Dispose()
    {
        Log.Sink = log;
        ZDirectory.DeleteDirectorySafely(folder);
    }

    [Fact]
    public void Strings_can_be_changed_in_place()
    {
        // The text must be a new string. Literals are shared in .NET, so changing one in place
        // would change it wherever it is used.
        var text = StringUtility.NewString(10);
        StringUtility.SetString(text, 0, "abcd");
        // Only the first two characters are replaced and the length stays 4, so "cd" remains.
        StringUtility.SetChars(text, 0, "xy", 2, withoutSetLength: true);
        Assert.Equal("xycd", StringUtility.NewString(text));
        StringUtility.SetString(text, 0, "abc");
        StringUtility.ToUpperUnsafe(text);
        StringUtility.ToLowerUnsafe(text);
        Assert.True(StringUtility.EqualsUnsafely(text, "abc"));
        // Fixed numbers are possible because this hash is the same in each run, unlike
        // string.GetHashCode in .NET. Anything that stored or compared such hashes would notice a
        // change here.
        Assert.Equal((536991770, 757602046), (StringUtility.GetHashCodeUnsafe(text), StringUtility.GetHashCodeUnsafe("")));
        // The hash stops at the first null character, so the z does not count.
        Assert.Equal(StringUtility.GetHashCodeUnsafe("abcdefg"), StringUtility.GetHashCodeUnsafe("abcdefg\0z"));
        Assert.Throws<NullReferenceException>(() => StringUtility.EqualsUnsafely(null!, text));
        // Starts at 5381, then multiplies by 33 and adds the character: 177670 after a, 5863208
        // after b, 193485963 after c.
        Assert.Equal((193485963u, 193485963u, 5381u), (ZMisc.Hash33("abc"), ZMisc.Hash33Unsafe(text), ZMisc.Hash33("")));

        // The text had shrunk to 3 characters but kept its room for 10, so ten fit again and
        // eleven do not.
        StringUtility.CopyContentFromSpan(text, "0123456789");
        Assert.Equal(10, StringUtility.GetLength(text));
        Assert.Throws<ArgumentException>(() => StringUtility.CopyContentFromSpan(text, "0123456789a"));
        Assert.Throws<ArgumentOutOfRangeException>(() => StringUtility.SetString(text, 9, "a"));
        Assert.Throws<ArgumentOutOfRangeException>(() => StringUtility.SetChars(text, 5, "a", -7));
    }

    /// <summary>
    /// Only the sign gives the order. The number can be a difference of characters, as 'c' - 'd' =
    /// -1, or of lengths, as 6 - 2 = 4. A null character ends a text, so "abc\0z" equals "abc".
    /// </summary>
    [Theory]
    [InlineData("abc", "abd", -1)]
    [InlineData("abc\0z", "abc", 0)]
    [InlineData("abcdef", "ab", 4)]
    [InlineData("abcdef", "abc", 'd')]
    [InlineData("", "b", -'b')]
    [InlineData(null, null, -1)]
    [InlineData("", null, 1)]
    public void Texts_have_an_order(string? first, string? second, int distance) => Assert.Equal(distance, StringUtility.CompareUnsafely(first, second));

    [Fact]
    public void A_ring_buffer_wraps_around_and_works_with_sockets()
    {
        var ring = ZRingBuffer.Rent(5);
        var bytes = Encoding.ASCII.GetBytes("0123456789");
        // The wish for 5 becomes 8 places, of which 7 can be filled. The first Write therefore
        // takes 7 of 10 bytes and the second none. The tuple is evaluated from left to right, so
        // IsFull is read between them.
        Assert.Equal((8u, 7u, true, 0u), (ring.Cap, ring.Write(bytes, 10), ring.IsFull, ring.Write(bytes, 1)));
        Assert.Equal(3u, ring.Read(new byte[3], 3));
        // Reading left 3456. The new bytes 012 pass the end of the storage and go on at its start,
        // so Flush has to send two pieces.
        ring.Write(bytes, 3);

        using var server = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        // Port 0 lets the system choose a free port.
        server.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        server.Listen();
        using var sender = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        sender.Connect(server.LocalEndPoint!);
        using var receiver = server.Accept();
        // TCP keeps no message borders, so the bytes may arrive in pieces and the ring is filled
        // until it holds all 7.
        var other = ZRingBuffer.Rent(8);
        Assert.Equal((7, true), (ring.Flush(sender), ring.IsEmpty));
        while (other.Len < 7) other.Fill(receiver);

        var read = new byte[7];
        // Peek leaves the bytes in the ring, so Skip still finds 7. Both stop at what is there,
        // whatever larger number is asked for.
        Assert.Equal((7u, 7u, 0u), (other.Peek(read, 99), other.Skip(100), other.Len));
        Assert.Equal("3456012", Encoding.ASCII.GetString(read));
        ZRingBuffer.Return(ref ring!);
    }

    [Fact]
    public void A_cancelled_source_cancels_its_tokens()
    {
        var source = ZCancelSource.Rent();
        uint first = source.CreateToken(), second = source.CreateToken(), never = ZCancelSource.NeverCancelToken;
        ZCancelSource.ReleaseToken(first);
        // A released token counts as cancelled at once, while the other stays valid and keeps
        // HasToken true.
        Assert.Equal((true, false, true), (ZCancelSource.IsCanceled(first), ZCancelSource.IsCanceled(second), source.HasToken));
        ZCancelSource.Return(ref source!);
        // Returning the source cancels its remaining token. The number 0 counts as cancelled too,
        // so a token field that was never set does not look alive.
        Assert.Equal((true, false, true), (ZCancelSource.IsCanceled(second), ZCancelSource.IsCanceled(never), ZCancelSource.IsCanceled(0)));
    }

    [Fact]
    public void Folders_are_copied_moved_and_emptied_with_nothing_lost()
    {
        string from = Path.Combine(folder, "a"), to = Path.Combine(folder, "b");
        // Each file contains its own name, so its content shows later where it came from. Both a
        // and b have a 1.txt, which makes the move overwrite one.
        foreach (var name in new[] { "a/1.txt", "a/2.bin", "a/deep/3.txt", "b/1.txt" })
        {
            ZDirectory.MakeDirectoryExist(Path.GetDirectoryName(Path.Combine(folder, name))!);
            File.WriteAllText(Path.Combine(folder, name), name);
        }

        // A copy into a folder below the source is refused.
        Assert.Throws<ArgumentException>(() => ZDirectory.DirectoryCopy(from, Path.Combine(from, "deep/c"), true));
        ZDirectory.DirectoryCopy(from, Path.Combine(folder, "c"), true, ["*.txt"]);
        Assert.Equal(["1.txt", "deep/3.txt"], Files("c"));

        // Moving a folder onto itself must neither delete nor log anything, even with overwriting
        // allowed.
        ZDirectory.MoveTo(from, from, true);
        Assert.Equal(["1.txt", "2.bin", "deep/3.txt"], Files("a"));
        Assert.Empty(errors);
        // Only the .txt files may go: 2.bin stays behind, and 1.txt in b now has the content from
        // a. This move logs one message.
        ZDirectory.MoveTo(from, to, true, condition: file => file.Extension == ".txt");
        Assert.Equal(["2.bin"], Files("a"));
        Assert.Equal(["1.txt", "deep/3.txt"], Files("b"));
        Assert.Equal("a/1.txt", File.ReadAllText(Path.Combine(to, "1.txt")));
        Assert.Single(errors);

        ZDirectory.ClearDirectorySafely(to);
        // Clearing removes the files but keeps the folder deep, and a tree without files counts as
        // empty. So does a folder that does not exist.
        Assert.True(ZDirectory.IsDirectoryEmpty(to) && Directory.Exists(Path.Combine(to, "deep")) && ZDirectory.IsDirectoryEmpty("nowhere"));
    }

    [Fact]
    public void A_part_of_a_stream_cannot_be_read_beyond_its_ends()
    {
        var whole = new MemoryStream([.. Enumerable.Range(0, 250).Select(i => (byte)i)]);
        // The length comes before the start: the part covers 50 bytes from position 100. Each byte
        // equals its position, so 80 wanted bytes give 50, from 100 to 149.
        var part = new ZSubStream(whole, 50, 100);
        var read = new byte[80];
        Assert.Equal((50, 100, 149), (part.Read(read), read[0], read[49]));
        // Seek returns the position in the whole stream, 140, whereas Position counts from the
        // start of the part, 40.
        Assert.Equal((140, 40), (part.Seek(-10, SeekOrigin.End), part.Position));
        // A target beyond the 50 bytes or an unknown origin gives 0 and leaves the position at 40.
        Assert.Equal((0, 0, 40), (part.Seek(60, SeekOrigin.Begin), part.Seek(5, (SeekOrigin)3), part.Position));
        // The part owns the stream below it, so disposing of it closes both.
        part.Dispose();
        Assert.Equal((0, false, false), (part.Length, part.CanRead, whole.CanRead));
        errors.Clear();
        part.Flush();
        Assert.Single(errors);
        Assert.Throws<ArgumentOutOfRangeException>(() => new ZSubStream(new MemoryStream(), 1, -1));
    }

    [Fact]
    public void Arrays_carry_dictionaries_and_sets_through_a_serialiser()
    {
        var map = new SerializableDictionary<string, int[], SerializableDictionary.Storage<int[]>> { ["a"] = [1, 2] };
        // Fills StoredKeys and StoredValues, which are all that the copy receives.
        // OnAfterDeserialize then rebuilds the entries from them.
        map.OnBeforeSerialize();
        var copy = new SerializableDictionary<string, int[], SerializableDictionary.Storage<int[]>>
        {
            StoredKeys = map.StoredKeys,
            StoredValues = map.StoredValues,
        };
        copy.OnAfterDeserialize();
        Assert.Equal([1, 2], copy["a"]);

        // The key a stands twice and the later value, 3, wins. The stored keys are dropped after
        // reading.
        var counts = new SerializableDictionary<string, int> { StoredKeys = ["a", "b", "a"], StoredValues = [1, 2, 3] };
        counts.OnAfterDeserialize();
        Assert.Equal((3, 2, true), (counts["a"], counts.Count, counts.StoredKeys is null));
        // Keys without values are not read, so the two entries stay.
        counts.StoredKeys = ["c"];
        counts.OnAfterDeserialize();
        Assert.Equal(2, counts.Count);

        var set = new SerializableHashSet<int> { StoredKeys = [1, 2, 1] };
        set.OnAfterDeserialize();
        Assert.Equal(2, set.Count);
    }

    [Fact]
    public void Containers_can_be_created_from_others_and_from_serialised_data()
    {
        var map = new SerializableDictionary<string, int>(new Dictionary<string, int> { ["a"] = 1 });
        var set = new SerializableHashSet<int>(new HashSet<int> { 1, 2 });
        var pooled = ZHashSet<int>.Rent();
        pooled.UnionWith(set);
        IDeserializationCallback[] copies =
        [
            new SerializableDictionary<string, int>(RecordOf(map), default),
            new SerializableHashSet<int>(RecordOf(set), default),
            new ZHashSet<int>(RecordOf(pooled), default),
        ];
        // As usual in .NET serialisation, the constructor only keeps the record, and the contents
        // are restored by this call.
        foreach (var copy in copies) copy.OnDeserialization(null);
        Assert.Equal([map, set, pooled], copies);
    }

    /// <summary>
    /// A prime is returned as it is, any other number gives the next prime, and 3 is the smallest.
    /// The last two cases stand at the end of the prime table known from .NET and just beyond it,
    /// where the prime has to be searched for.
    /// </summary>
    [Theory]
    [InlineData(0, 3)]
    [InlineData(8, 11)]
    [InlineData(7_199_369, 7_199_369)]
    [InlineData(7_199_370, 7_199_371)]
    public void Hash_tables_grow_by_primes(int minSize, int size) => Assert.Equal(size, HashHelpers.GetPrime(minSize));

    [Fact]
    public void The_first_singleton_component_stays_and_comes_back_only_while_the_program_runs()
    {
        var first = Director.Instance!;
        Assert.Equal((typeof(Director).FullName, true), (first.Object.Name, first.IsInitialized));
        // The newcomer is destroyed and the first stays, also when another scene is loaded.
        var second = SceneObject.CreateWith<Director>("second");
        Assert.Equal((true, false), (second.IsDestroyed, first.IsDestroyed));
        Scenes.Load(null);
        Assert.Same(first, Director.Instance);

        Host.Quit();
        first.Object.DestroyNow();
        Assert.False(first.IsInitialized);
        // After Quit a missing Director is not created again, so callers must expect null while
        // the program ends.
        Assert.Null(Director.Instance);

        var keeper = Keeper.Instance;
        keeper.Object.DestroyNow();
        // Keeper's base class differs: it makes a new instance even after Quit and names the
        // object by the short type name.
        Assert.NotSame(keeper, Keeper.Instance);
        Assert.Equal(nameof(Keeper), Keeper.Instance.Object.Name);
    }

    /// <summary>
    /// Plays the writing half of a serialiser: the container puts its contents into a record, which
    /// the deserialising constructors take.
    /// </summary>
    private static SerializationInfo RecordOf(ISerializable container)
    {
        var record = new SerializationInfo(container.GetType(), new FormatterConverter());
        container.GetObjectData(record, default);
        return record;
    }

    /// <summary>
    /// Relative, sorted paths with forward slashes keep the expected lists equal on each system.
    /// </summary>
    private string[] Files(string name) =>
        [.. ZDirectory.GetFilePathsSafely(Path.Combine(folder, name), "*", SearchOption.AllDirectories)
            .Select(path => ZPath.MakePathStandard(Path.GetRelativePath(Path.Combine(folder, name), path))).Order()];

    public sealed class Director : ZMonoSingleton<Director>;

    public sealed class Keeper : SingletonMono<Keeper>;
}
