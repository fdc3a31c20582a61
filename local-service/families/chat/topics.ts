import type { Wish } from './looks';

export interface Topic {
  about: RegExp;
  title: string;
  wish: Partial<Wish>;
  tip: string;
}

/** What people dress for. */
export const topics: Topic[] = [
  {
    about: /显瘦|显高|遮肉|微胖|小个子|小肚子|腿[粗短]/,
    title: '显瘦显高',
    wish: { colors: ['黑', '炭', '咖', '蓝'] },
    tip: '腰线提高一点，上衣塞进去，下半身用深色拉长，看起来能瘦一圈。',
  },
  {
    about: /海边|旅游|旅行|度假/,
    title: '海边度假',
    wish: { season: '夏季', occasions: ['户外', '约会'] },
    tip: '浅色和碎花在海边最出片，防晒衣记得放进包里。',
  },
  {
    about: /通勤|上班|面试|开会|职场|商务|出差/,
    title: '利落通勤',
    wish: { occasions: ['通勤', '上班', '商务'] },
    tip: '全身控制在三个颜色以内，干练又不费心。',
  },
  {
    about: /约会|相亲|纪念日/,
    title: '温柔约会',
    wish: { occasions: ['约会', '聚会', '逛街'] },
    tip: '留一处小亮点就够了，比如一条项链，或者一点唇色。',
  },
  {
    about: /聚会|派对|年会|婚礼|生日|晚宴/,
    title: '聚会出彩',
    wish: { occasions: ['聚会', '约会'] },
    tip: '让一件单品当主角，其他的低调一些，拍照也好看。',
  },
  {
    about: /运动|健身|跑步|徒步|爬山|露营|户外/,
    title: '轻松户外',
    wish: { occasions: ['户外'] },
    tip: '鞋子合脚最重要，多穿一层，热了随时能脱。',
  },
];

export const everyday: Topic = {
  about: /今天|明天|逛街|周末|休闲/,
  title: '日常穿搭',
  wish: { occasions: ['日常', '逛街'] },
  tip: '上下装一松一紧，简单的单品也能穿出精神。',
};

/** Colours that go with a colour. */
export const pairs: Record<string, [string, string]> = {
  白: ['蓝', '卡其'],
  黑: ['白', '米'],
  灰: ['粉', '白'],
  红: ['黑', '白'],
  粉: ['灰', '白'],
  橙: ['蓝', '米'],
  黄: ['蓝', '白'],
  绿: ['米', '棕'],
  蓝: ['白', '卡其'],
  紫: ['灰', '米'],
  棕: ['米', '蓝'],
  咖: ['米', '蓝'],
  米: ['棕', '蓝'],
  杏: ['白', '棕'],
};

/** A good word for each material. */
export const praise: Record<string, string> = {
  棉: '棉质轻便，日常百搭',
  麻: '麻料透气，自带松弛感',
  丝: '垂顺有光泽，很温柔',
  毛: '保暖，质感也好',
  涤纶: '挺括不易皱，省心',
  牛仔: '耐看，怎么搭都不会错',
  皮革: '皮料有质感，整身都显精致',
  羽绒: '轻盈又保暖',
  珍珠: '衬得气色更好',
  精钢: '利落的小细节',
  板材: '遮阳，也修饰脸型',
};
