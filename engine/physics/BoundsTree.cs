/*
 * Keeps objects in a binary tree of boxes that lies in one array, with indices as links. Leaves
 * hold the objects; an inner node has two children and covers the boxes and layers of both, so a
 * search can drop a whole branch with one test. Add and Move hang a leaf in with Insert, Move and
 * Remove take it out with Unlink, and both end in Refit, which repairs the nodes up to the root.
 * Searches give candidates by the enlarged boxes, so exact tests are up to the caller.
 */
namespace Engine;

/// <summary>
/// Finds objects by their bounding boxes and their layers. The stored boxes are slightly larger, so that most steps of
/// a moving object change nothing here.
/// </summary>
internal sealed class BoundsTree<T> where T : class
{
    private const int None = -1;
    private static readonly Vector3 Margin = new(0.25f);

    private Node[] _nodes = new Node[64];
    /// <summary>
    /// Shared by both searches, so only one can run on a tree at a time.
    /// </summary>
    private int[] _stack = new int[64];
    private int _root = None;
    private int _free = None;
    /// <summary>
    /// Slots handed out so far, counting those that were freed again; the ones from here on are
    /// untouched.
    /// </summary>
    private int _used;

    private struct Node
    {
        public Vector3 Min;
        public int Parent;
        public Vector3 Max;

        /// <summary>For a free node: the next free one. For a leaf: <see cref="None"/>.</summary>
        public int Left;

        /// <summary>
        /// None together with Left in a leaf, so a test of Left alone tells leaves from inner
        /// nodes.
        /// </summary>
        public int Right;

        /// <summary>One bit for each layer that this node or any node below it contains.</summary>
        public uint Layers;

        public T? Item;
    }

    /// <returns>The index of the object, for <see cref="Move"/> and <see cref="Remove"/>.</returns>
    public int Add(T item, in Bounds bounds, int layer)
    {
        var leaf = Take();
        ref var node = ref _nodes[leaf];
        node.Item = item;
        node.Left = node.Right = None;
        // Layers go from 0 to 31, since the shift uses only the lowest five bits: layer 3 gives 8,
        // but 32 would count as layer 0.
        node.Layers = 1u << layer;
        node.Min = bounds.Min - Margin;
        node.Max = bounds.Max + Margin;
        // Insert may grow the array, after which the reference above would point into the old one.
        // So the fields are filled in before.
        Insert(leaf);
        return leaf;
    }

    public void Move(int leaf, in Bounds bounds, int layer)
    {
        ref var node = ref _nodes[leaf];
        // The leaf stays as long as the new box fits into the stored one: after a move by 0.2 it
        // still does, after 0.3 it is hung in anew.
        if (node.Layers == 1u << layer && Vector3.Min(node.Min, bounds.Min) == node.Min && Vector3.Max(node.Max, bounds.Max) == node.Max)
            return;
        // This frees the node above the leaf, which Insert takes again, so a move never grows the
        // array. The leaf itself isn't freed and keeps its index.
        Unlink(leaf);
        node.Layers = 1u << layer;
        node.Min = bounds.Min - Margin;
        node.Max = bounds.Max + Margin;
        Insert(leaf);
    }

    /// <summary>
    /// The index is invalid afterwards, because the next Add or Insert can get the same slot.
    /// </summary>
    public void Remove(int leaf)
    {
        Unlink(leaf);
        Free(leaf);
    }

    /// <summary>Finds all objects on some layers whose box overlaps another one. The array grows as needed.</summary>
    public int Find(Vector3 min, Vector3 max, uint layers, ref T[] found)
    {
        var count = 0;
        var open = 0;
        if (_root != None)
            _stack[open++] = _root;
        while (open > 0)
        {
            ref var node = ref _nodes[_stack[--open]];
            // The comparisons hold when Min is at most max and Max at least min on each axis, so
            // boxes that only touch count as overlapping.
            if ((node.Layers & layers) == 0 || Vector3.Min(node.Min, max) != node.Min || Vector3.Max(node.Max, min) != node.Max)
                continue;
            Visit(in node, ref open, ref count, ref found);
        }

        return count;
    }

    /// <summary>
    /// Finds all objects on some layers whose box, enlarged by a radius, intersects a line. The array grows as needed.
    /// </summary>
    public int Find(Vector3 origin, Vector3 direction, float length, float radius, uint layers, ref T[] found)
    {
        var count = 0;
        var open = 0;
        if (_root != None)
            _stack[open++] = _root;
        var half = direction * (length / 2);
        var middle = origin + half;
        var reach = Vector3.Abs(half) + new Vector3(radius);
        // A line along an axis has no extent across it; the tiny addition keeps flat boxes from being missed.
        var slant = Vector3.Abs(direction) + new Vector3(1e-6f);
        while (open > 0)
        {
            ref var node = ref _nodes[_stack[--open]];
            if ((node.Layers & layers) == 0)
                continue;
            var size = (node.Max - node.Min) / 2;
            var apart = middle - (node.Max + node.Min) / 2;
            // First the axes of the world: the box around the line, widened by the radius, has to
            // overlap the node's box on all three.
            var room = size + reach - Vector3.Abs(apart);
            if (room.X < 0 || room.Y < 0 || room.Z < 0)
                continue;
            var wide = size + new Vector3(radius);
            // Then the axes across both the line and one edge of the box. They sort out boxes that
            // a slanting line passes although its own bounding box overlaps them.
            var across = Vector3.Abs(Vector3.Cross(direction, apart));
            if (across.X > wide.Y * slant.Z + wide.Z * slant.Y
                || across.Y > wide.X * slant.Z + wide.Z * slant.X
                || across.Z > wide.X * slant.Y + wide.Y * slant.X)
                continue;
            Visit(in node, ref open, ref count, ref found);
        }

        return count;
    }

    /// <summary>
    /// Reports a leaf or puts both children on the stack, the left one on top. The array for the
    /// results needs at least one place, since doubling a length of 0 adds none.
    /// </summary>
    private void Visit(ref readonly Node node, ref int open, ref int count, ref T[] found)
    {
        if (node.Left == None)
        {
            if (count == found.Length)
                Array.Resize(ref found, count * 2);
            found[count++] = node.Item!;
            return;
        }

        if (open + 2 > _stack.Length)
            Array.Resize(ref _stack, _stack.Length * 2);
        _stack[open++] = node.Right;
        _stack[open++] = node.Left;
    }

    private void Insert(int leaf)
    {
        if (_root == None)
        {
            _root = leaf;
            _nodes[leaf].Parent = None;
            return;
        }

        // Descend to the node whose box grows least.
        var min = _nodes[leaf].Min;
        var max = _nodes[leaf].Max;
        var beside = _root;
        while (_nodes[beside].Left != None)
        {
            ref var node = ref _nodes[beside];
            var own = Size(node.Min, node.Max);
            var joined = Size(Vector3.Min(node.Min, min), Vector3.Max(node.Max, max));
            // Any place further down makes this node grow too, so both ways down carry that cost.
            var inherited = 2 * (joined - own);
            var left = inherited + CostBelow(node.Left, min, max);
            var right = inherited + CostBelow(node.Right, min, max);
            // With own 10 and joined 12, a pair here costs 24. Beside a left leaf with a joint
            // size of 8 it costs 4 + 8 = 12, so the descent goes on.
            if (2 * joined < left && 2 * joined < right)
                break;
            beside = left < right ? node.Left : node.Right;
        }

        // Take can replace the array, so from here on nodes are reached by index and not by an
        // earlier reference.
        var pair = Take();
        var above = _nodes[beside].Parent;
        _nodes[pair].Item = null;
        _nodes[pair].Parent = above;
        _nodes[pair].Left = beside;
        _nodes[pair].Right = leaf;
        _nodes[beside].Parent = pair;
        _nodes[leaf].Parent = pair;
        if (above == None)
            _root = pair;
        else if (_nodes[above].Left == beside)
            _nodes[above].Left = pair;
        else
            _nodes[above].Right = pair;
        // Sets the box and the layers of the new pair, which still holds old values there, then
        // those of all nodes above it.
        Refit(pair);
    }

    /// <summary>
    /// A leaf would get a new pair around it, which costs the whole joint box; an inner node only
    /// grows, so just the difference counts.
    /// </summary>
    private float CostBelow(int index, Vector3 min, Vector3 max)
    {
        ref var node = ref _nodes[index];
        var joined = Size(Vector3.Min(node.Min, min), Vector3.Max(node.Max, max));
        return node.Left == None ? joined : joined - Size(node.Min, node.Max);
    }

    private void Unlink(int leaf)
    {
        var pair = _nodes[leaf].Parent;
        if (pair == None)
        {
            _root = None;
            return;
        }

        // An inner node can't have a single child, so the sibling moves up into the place of the
        // pair.
        var other = _nodes[pair].Left == leaf ? _nodes[pair].Right : _nodes[pair].Left;
        var above = _nodes[pair].Parent;
        _nodes[other].Parent = above;
        if (above == None)
            _root = other;
        else if (_nodes[above].Left == pair)
            _nodes[above].Left = other;
        else
            _nodes[above].Right = other;
        Free(pair);
        Refit(above);
    }

    /// <summary>
    /// Goes up to the root without stopping early. Rotate comes first because it can change the
    /// children from which the box and the layers are then joined.
    /// </summary>
    private void Refit(int index)
    {
        while (index != None)
        {
            Rotate(index);
            ref var node = ref _nodes[index];
            node.Min = Vector3.Min(_nodes[node.Left].Min, _nodes[node.Right].Min);
            node.Max = Vector3.Max(_nodes[node.Left].Max, _nodes[node.Right].Max);
            node.Layers = _nodes[node.Left].Layers | _nodes[node.Right].Layers;
            index = node.Parent;
        }
    }

    /// <summary>Swaps a child with a grandchild on the other side where that makes the boxes smaller.</summary>
    private void Rotate(int index)
    {
        var (left, right) = (_nodes[index].Left, _nodes[index].Right);
        // Starting at 0 means that only a real saving leads to a swap, and the best of up to four
        // wins.
        var gain = 0f;
        var (child, grandchild) = (None, None);
        Try(left, right);
        Try(right, left);
        if (child == None)
            return;
        var other = child == left ? right : left;
        ref var parent = ref _nodes[index];
        if (parent.Left == child)
            parent.Left = grandchild;
        else
            parent.Right = grandchild;
        ref var changed = ref _nodes[other];
        if (changed.Left == grandchild)
            changed.Left = child;
        else
            changed.Right = child;
        _nodes[grandchild].Parent = index;
        _nodes[child].Parent = other;
        // The box of the node at index covers the same leaves as before, so only the child that
        // got a new member is joined again here; Refit does the rest.
        changed.Min = Vector3.Min(_nodes[changed.Left].Min, _nodes[changed.Right].Min);
        changed.Max = Vector3.Max(_nodes[changed.Left].Max, _nodes[changed.Right].Max);
        changed.Layers = _nodes[changed.Left].Layers | _nodes[changed.Right].Layers;

        void Try(int single, int family)
        {
            ref var node = ref _nodes[family];
            if (node.Left == None)
                return;
            var size = Size(node.Min, node.Max);
            Compare(node.Left, node.Right);
            Compare(node.Right, node.Left);

            void Compare(int goes, int stays)
            {
                ref var a = ref _nodes[single];
                ref var b = ref _nodes[stays];
                // The family would then hold the single node and the grandchild that stays. If its
                // size falls from 20 to 14, the swap saves 6.
                var saved = size - Size(Vector3.Min(a.Min, b.Min), Vector3.Max(a.Max, b.Max));
                if (saved > gain)
                    (gain, child, grandchild) = (saved, single, goes);
            }
        }
    }

    /// <summary>
    /// Half the surface of a box, as a measure of how often searches hit it: 1 by 2 by 3 gives 2 +
    /// 6 + 3 = 11. Unlike the volume it isn't 0 for flat boxes.
    /// </summary>
    private static float Size(Vector3 min, Vector3 max)
    {
        var size = max - min;
        return size.X * size.Y + size.Y * size.Z + size.Z * size.X;
    }

    /// <summary>
    /// Prefers the slot freed last. It comes with old values, so the caller has to set the fields.
    /// </summary>
    private int Take()
    {
        if (_free != None)
        {
            var taken = _free;
            _free = _nodes[taken].Left;
            return taken;
        }

        if (_used == _nodes.Length)
            Array.Resize(ref _nodes, _used * 2);
        return _used++;
    }

    private void Free(int index)
    {
        // Lets go of the object, so that the tree doesn't keep it alive.
        _nodes[index].Item = null;
        _nodes[index].Left = _free;
        _free = index;
    }
}
